/** Divides the rows of the menu into columns of two. The last column may have only one. */
export const columnsOf = <Row>(rows: Row[]): Row[][] =>
  Array.from({ length: Math.ceil(rows.length / 2) }, (_, at) => rows.slice(2 * at, 2 * at + 2));

/** A bar stands for the columns that fit into a window. */
export const barsOf = (columns: number) => Math.ceil(columns / 2);
