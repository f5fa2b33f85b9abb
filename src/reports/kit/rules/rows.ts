import { faultOf, type Limits } from '@/components/number/rules';
import type { Check, Nothing, Stop } from '@/core/checks/checks';
import { enteredValue } from '@/storage/visitRows/entered';

// Rules of the rows of a report. They name the row and the field that they refuse.

interface HasRows {
  rows: readonly object[];
}
type RowOf<Facts extends HasRows> = Facts['rows'][number];

/** Returns why a row can't be sent, or a falsy value when it can. */
export type RowRule<Row, Facts = unknown> = (row: Row, facts: Facts) => Stop | Nothing;
type Rules<Row, Facts> = readonly (RowRule<Row, Facts> | false)[];
/** Returns the refusal of a row. */
export type Say<Row> = (row: Row) => Stop;

export const has = (value: unknown) => enteredValue(value) !== null;
export const isPositive = (value: unknown) => Number(enteredValue(value)) > 0;

/**
 * Checks row by row, each with all rules. To look for one fault in all rows before the next fault, use one `eachRow`
 * for each.
 */
export const eachRow =
  <Facts extends HasRows>(...rules: NoInfer<Rules<RowOf<Facts>, Facts>>): Check<Facts> =>
  (facts) => {
    const rule = among<RowOf<Facts>, Facts>(() => true, ...rules);
    for (const row of facts.rows) {
      const stop = rule(row, facts);
      if (stop) return { by: 'toast', ...stop, at: { row, ...stop.at } };
    }
  };

/** At least one row must pass `isRight`. */
export const someRow =
  <Facts extends HasRows>(isRight: (row: RowOf<Facts>) => unknown, stop: Stop): Check<Facts> =>
  ({ rows }) =>
    !rows.some(isRight) && { by: 'toast', ...stop };

/** Applies the rules only to rows that pass `isMeant`. */
export const among =
  <Row, Facts = unknown>(isMeant: (row: Row) => unknown, ...rules: Rules<Row, Facts>): RowRule<Row, Facts> =>
  (row, facts) => {
    if (!isMeant(row)) return;
    for (const rule of rules) {
      const stop = rule !== false && rule(row, facts);
      if (stop) return stop;
    }
  };

/** Refuses a row in which the field is empty. `isNeeded` limits this to rows that need the field. */
export const lacks =
  <Row extends object>(field: keyof Row & string, say: Say<Row>, isNeeded: (row: Row) => unknown = () => true) =>
  (row: Row): Stop | false =>
    !has(row[field]) && !!isNeeded(row) && { ...say(row), at: { field } };

/** Refuses an amount outside its limits. An empty field passes. */
export const breaks =
  <Row extends object>(field: keyof Row & string, limits: Limits, say: Say<Row>) =>
  (row: Row): Stop | false =>
    has(row[field]) && !!faultOf(Number(row[field]), limits) && { ...say(row), at: { field } };
