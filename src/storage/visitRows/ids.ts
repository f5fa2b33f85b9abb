/** The trackings or programmes in a report's settings: one id, a list, or a text of ids with commas. */
export type Ids = string | number | readonly number[] | null | undefined;

export const idsOf = (ids: Ids): number[] =>
  String(ids ?? '')
    .split(',')
    .filter((id) => id.trim())
    .map(Number);
