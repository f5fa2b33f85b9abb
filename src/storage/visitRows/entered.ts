/** SQL: the column holds something. Older rows and some writes hold the text "null" for an empty value. */
export const entered = (column: string) => `IFNULL(${column}, '') NOT IN ('', 'null')`;

/** SQL: the same, but an empty text counts, too: the user has emptied the field on purpose. */
export const touched = (column: string) => `IFNULL(${column}, 'null') <> 'null'`;

/** What a column holds; null for an empty value, however it was written. */
export const enteredValue = <Value>(value: Value) => (value === '' || value === 'null' ? null : (value ?? null));
