import type { Flag } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { dayOnWay } from '../model/allowances';
import { money } from './NumberFormatView';

/** A cost as a card tells it. */
export interface CostLine {
  icon: string;
  title: string;
  /** What it comes to, with what that is paid for. */
  amount: string;
}

/** What a card tells of a trip; nothing when it has no such cost. */
export type TellCost<Trip> = (trip: Trip) => CostLine | false;

type Having<Name extends string> = { [Each in Name]?: Flag };

const count = (value: Flag | undefined) => Math.max(0, Number(value) || 0);

/** A cost that is told also when it is 0. */
export const costOf =
  <Name extends string>(title: string, name: Name, icon: string): TellCost<Having<Name>> =>
  (trip) => ({ icon, title, amount: money(count(trip[name])) });

export const costIfAny =
  <Name extends string>(title: string, name: Name, icon: string): TellCost<Having<Name>> =>
  (trip) =>
    count(trip[name]) > 0 && costOf(title, name, icon)(trip);

/** No member of a trip has this amount: it is paid for each day on the way. */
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
