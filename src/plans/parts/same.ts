/** Whether two rows tell the same in some fields. Empty is empty, whichever way, and a server writes numbers as texts. */
export const hasSame = <Row extends object>(one: Row, other: Row, fields: readonly (keyof Row)[]) =>
  fields.every((field) => textOf(one[field]) === textOf(other[field]));

const textOf = (value: unknown) => String(value || '').trim();
