/**
 * Colours of equal brightness. Each can be read on white and black, and can have white or black text on it. Neighbours
 * differ most.
 */
export const colorList = [
  '#1e76d8',
  '#c75202',
  '#05893e',
  '#a754ba',
  '#917200',
  '#038389',
  '#ce4751',
  '#7c63d7',
  '#618100',
  '#c3498b',
  '#077fa8',
] as const;

/** Slices of pie charts. */
export const colorDashboard: readonly string[] = colorList;

/** The colour for an index in a list, the same at every call. */
export const ColorRand = (index: number) => colorList[index % colorList.length] ?? colorList[0];
