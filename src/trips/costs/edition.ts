import type { CostValues } from '../model/allowances';
import type { InputKey } from '../model/modes';
import type { Trip } from '../model/trip';

type Texts = 'costNote' | 'typePeople' | 'typeKM' | 'workingKm';
export type Column = Exclude<keyof CostValues, Texts>;
/** Whole VND, but for a distance and the days on the way. */
export type Amounts = Partial<Record<Column, number>>;
/** The same as it is typed, with what is chosen; null is an emptied field. */
export type Costs = Partial<Record<Column, number | null>> & Pick<CostValues, Texts>;

/** What the costs of a trip depend on, besides what is typed. */
export interface Terms {
  trip: Trip;
  days: number;
  nights: number;
  /** The rates that the server sets: numbers, some as texts. */
  quota: Record<string, unknown>;
  /** What is left for the employee, in the editions that limit him. */
  limit: Record<string, unknown>;
  /** Provinces with rates of their own. */
  centralProvinces: readonly { provinceCode?: unknown }[];
  /** The most that other costs may be. */
  otherLimit: number;
}

/** A choice that stands above the field of a row, or in its place. */
export interface Choices {
  name: 'typeKM' | 'typePeople';
  items: readonly { itemName: string }[];
  /** What the choice of an item changes. */
  costsOf: (itemName: string) => Costs;
}

export interface CostRow {
  type: InputKey;
  /** What is typed into it. */
  column?: Column | 'costNote';
  title: string;
  hint?: string;
  icon: string;
  isRequired?: boolean;
  /** It only shows its amount. */
  isFixed?: boolean;
  /** In place of the amount. */
  text?: string;
  choices?: Choices;
}

/** Where something may be wrong. */
export type Place = Column | 'costNote' | Choices['name'];

export interface Refusal {
  text: string;
  at?: Place;
}

/** How an edition asks for the costs of a trip. */
export interface CostEdition {
  rows: (terms: Terms, costs: Costs) => CostRow[];
  /** Amounts that stand there until others are typed. */
  proposals?: (terms: Terms, costs: Costs) => Amounts;
  /** Of them those that a 0 brings back while the trip is new. */
  proposedAnew?: readonly Column[];
  /** What the trip's record has under another name than most. */
  stored?: (trip: Trip) => Pick<CostValues, Column>;
  /** Amounts that come from the trip alone, whatever was stored. */
  computed?: (terms: Terms) => Amounts;
  /** The most that an amount may be; one that is missing has no cap. */
  caps?: (terms: Terms, costs: Costs) => Amounts;
  /** What happens to a greater amount as it is typed; without it the check tells. */
  aboveCap?: 'lowered' | 'refused';
  /** What an entry does to the other amounts. */
  besides?: (terms: Terms, column: Column) => Amounts;
  /** Other transport stays in the trip's record also when the step is left without going on. */
  keepsOther?: true;
  /** Why the step does not go on. */
  check: (terms: Terms, costs: Costs) => Refusal | undefined;
  /** The total may be 0. */
  mayBeFree?: true;
  /** The whole trip is paid from what is left for it. */
  isLimited?: true;
  /** What the trip's record takes over besides the allowances. */
  adds?: (terms: Terms) => Trip;
}
