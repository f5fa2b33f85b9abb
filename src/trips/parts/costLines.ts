import type { Flag } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { dayOnWay } from '../model/allowances';
import { money } from './NumberFormatView';

/** A line for a cost on the card of a trip. */
export interface CostLine {
  icon: string;
  title: string;
  /** The amount as a text, in some lines with what it is paid for. */
  amount: string;
}

/** Returns the line for a cost of a trip; false if the line is left out. */
export type TellCost<Trip> = (trip: Trip) => CostLine | false;

type Having<Name extends string> = { [Each in Name]?: Flag };

const count = (value: Flag | undefined) => Math.max(0, Number(value) || 0);

/** A line that is shown even if the cost is 0. */
export const costOf =
  <Name extends string>(title: string, name: Name, icon: string): TellCost<Having<Name>> =>
  (trip) => ({ icon, title, amount: money(count(trip[name])) });

export const costIfAny =
  <Name extends string>(title: string, name: Name, icon: string): TellCost<Having<Name>> =>
  (trip) =>
    count(trip[name]) > 0 && costOf(title, name, icon)(trip);

/** What is paid for travel days. No member of a trip has this amount. */
export const moneyOfDays = (days: Flag | undefined) => money(count(days) * dayOnWay);

export const costOfDays =
  <Name extends string>(name: Name): TellCost<Having<Name>> =>
  (trip) =>
    count(trip[name]) > 0 && {
      icon: 'road',
      title: phrase`Ngày di chuyển ${trip[name]} Ngày - Thành tiền`,
      amount: moneyOfDays(trip[name]),
    };

export const linesOf = <Trip>(costs: readonly TellCost<Trip>[], trip: Trip): CostLine[] =>
  costs.map((tell) => tell(trip)).filter((line) => line !== false);
