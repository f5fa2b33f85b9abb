/** SQL: the column holds something. Older rows and some writes hold the text "null" for an empty value. */
export const entered = (column: string) => `IFNULL(${column}, '') NOT IN ('', 'null')`;
