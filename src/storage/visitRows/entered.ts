/** SQL: the column holds something. Older rows and some writes hold the text "null" for an empty value. */
export const entered = (column: string) => `IFNULL(${column}, '') NOT IN ('', 'null')`;

/** SQL: like `entered`, but an empty text counts, too, because the user has cleared the field on purpose. */
export const touched = (column: string) => `IFNULL(${column}, 'null') <> 'null'`;

/** The value of a column; null if it is empty, in whichever way that was written. */
export const enteredValue = <Value>(value: Value) => (value === '' || value === 'null' ? null : (value ?? null));
