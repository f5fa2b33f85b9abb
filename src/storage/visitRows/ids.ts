/** As the settings of reports name trackings and programmes: one id, a list, or a text of ids with commas. */
export type Ids = string | number | readonly number[] | null | undefined;

export const idsOf = (ids: Ids): number[] =>
  String(ids ?? '')
    .split(',')
    .filter((id) => id.trim())
    .map(Number);
