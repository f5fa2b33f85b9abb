/**
 * Whether some fields of two rows have the same values. Missing, empty and 0 are equal. Other numbers may also be
 * texts.
 */
export const hasSame = <Row extends object>(one: Row, other: Row, fields: readonly (keyof Row)[]) =>
  fields.every((field) => textOf(one[field]) === textOf(other[field]));

const textOf = (value: unknown) => String(value || '').trim();
