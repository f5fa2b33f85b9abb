import type { CostValues } from '../model/allowances';
import type { InputKey } from '../model/modes';
import type { Trip } from '../model/trip';

type Texts = 'costNote' | 'typePeople' | 'typeKM' | 'workingKm';
export type Column = Exclude<keyof CostValues, Texts>;
/** Amounts in whole VND, except for distances and travel days. */
export type Amounts = Partial<Record<Column, number>>;
/** The costs as the user has typed and chosen them. Null is a field that was emptied. */
export type Costs = Partial<Record<Column, number | null>> & Pick<CostValues, Texts>;

/** What the costs of a trip depend on, besides what is typed. */
export interface Terms {
  trip: Trip;
  days: number;
  nights: number;
  /** The rates that the server sets: numbers, some as texts. */
  quota: Record<string, unknown>;
  /** The allowance that the employee has left, in editions that limit it. */
  limit: Record<string, unknown>;
  /** Provinces with rates of their own. */
  centralProvinces: readonly { provinceCode?: unknown }[];
  /** The most that other costs may be. */
  otherLimit: number;
}

/** Options that are shown above the field of a row, or instead of it. */
export interface Choices {
  name: 'typeKM' | 'typePeople';
  items: readonly { itemName: string }[];
  /** What the choice of an item changes. */
  costsOf: (itemName: string) => Costs;
}

export interface CostRow {
  type: InputKey;
  /** The cost in the field of the row. A row without it has only choices or a `text`. */
  column?: Column | 'costNote';
  title: string;
  hint?: string;
  icon: string;
  isRequired?: boolean;
  /** The row shows its amount, which can't be edited. */
  isFixed?: boolean;
  /** Shown instead of the amount. */
  text?: string;
  choices?: Choices;
}

/** The field that a refusal is about. */
export type Place = Column | 'costNote' | Choices['name'];

export interface Refusal {
  text: string;
  at?: Place;
}

/** How an edition asks for the costs of a trip. */
export interface CostEdition {
  rows: (terms: Terms, costs: Costs) => CostRow[];
  /** The amounts that the fields show until the user types others. */
  proposals?: (terms: Terms, costs: Costs) => Amounts;
  /** The proposals that also replace a stored 0, as long as the trip is new. */
  proposedAnew?: readonly Column[];
  /** Costs that the trip's record keeps under a different name than in most editions. */
  stored?: (trip: Trip) => Pick<CostValues, Column>;
  /** Amounts that come from the trip alone, whatever was stored. */
  computed?: (terms: Terms) => Amounts;
  /** The most that each amount may be. An amount that is missing here has no cap. */
  caps?: (terms: Terms, costs: Costs) => Amounts;
  /** What happens when the user types more than the cap. By default, only `check` refuses it. */
  aboveCap?: 'lowered' | 'refused';
  /** What an entry does to the other amounts. */
  besides?: (terms: Terms, column: Column) => Amounts;
  /** Other transport costs are stored in the trip at once, even if the user leaves the step without going on. */
  keepsOther?: true;
  /** Returns why the user can't go on to the next step. */
  check: (terms: Terms, costs: Costs) => Refusal | undefined;
  /** The total may be 0. */
  mayBeFree?: true;
  /** The whole trip may not cost more than the money that is left. */
  isLimited?: true;
  /** What the trip's record stores besides the costs. */
  adds?: (terms: Terms) => Trip;
}
