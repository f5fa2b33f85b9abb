/** Whether two ids or numbers are equal. Some come as texts. */
export const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/**
 * Whether two rows have the same values in the given fields. Missing, empty and 0 are equal. Any other number equals
 * its text.
 */
export const hasSame = <Row extends object>(one: Row, other: Row, fields: readonly (keyof Row)[]) =>
  fields.every((field) => textOf(one[field]) === textOf(other[field]));

const textOf = (value: unknown) => String(value || '').trim();
