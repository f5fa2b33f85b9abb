import { faultOf, type Limits } from '@/components/number/rules';
import type { Check, Nothing, Stop } from '@/core/checks/checks';
import { enteredValue } from '@/storage/visitRows/entered';

// Rules of the rows of a report. They name the row and the field that they refuse.

interface HasRows {
  rows: readonly object[];
}
type RowOf<Facts extends HasRows> = Facts['rows'][number];

/** Why a row can't be sent; nothing when it can. */
export type RowRule<Row, Facts = unknown> = (row: Row, facts: Facts) => Stop | Nothing;
type Rules<Row, Facts> = readonly (RowRule<Row, Facts> | false)[];
/** What the user reads of a row. */
export type Say<Row> = (row: Row) => Stop;

export const has = (value: unknown) => enteredValue(value) !== null;
export const isPositive = (value: unknown) => Number(enteredValue(value)) > 0;

/** Row by row, each by all rules. Where one fault goes before another whatever the row, each has a check of its own. */
export const eachRow =
  <Facts extends HasRows>(...rules: NoInfer<Rules<RowOf<Facts>, Facts>>): Check<Facts> =>
  (facts) => {
    const rule = among<RowOf<Facts>, Facts>(() => true, ...rules);
    for (const row of facts.rows) {
      const stop = rule(row, facts);
      if (stop) return { by: 'toast', ...stop, at: { row, ...stop.at } };
    }
  };

/** At least one row must be like that. */
export const someRow =
  <Facts extends HasRows>(isRight: (row: RowOf<Facts>) => unknown, stop: Stop): Check<Facts> =>
  ({ rows }) =>
    !rows.some(isRight) && { by: 'toast', ...stop };

/** Rules that hold for some rows only. */
export const among =
  <Row, Facts = unknown>(isMeant: (row: Row) => unknown, ...rules: Rules<Row, Facts>): RowRule<Row, Facts> =>
  (row, facts) => {
    if (!isMeant(row)) return;
    for (const rule of rules) {
      const stop = rule !== false && rule(row, facts);
      if (stop) return stop;
    }
  };

/** A field is empty, though what else the row has asks for it. */
export const lacks =
  <Row extends object>(field: keyof Row & string, say: Say<Row>, isNeeded: (row: Row) => unknown = () => true) =>
  (row: Row): Stop | false =>
    !has(row[field]) && !!isNeeded(row) && { ...say(row), at: { field } };

/** A field holds an amount that it may not hold. */
export const breaks =
  <Row extends object>(field: keyof Row & string, limits: Limits, say: Say<Row>) =>
  (row: Row): Stop | false =>
    has(row[field]) && !!faultOf(Number(row[field]), limits) && { ...say(row), at: { field } };
