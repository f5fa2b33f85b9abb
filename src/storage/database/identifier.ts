/**
 * A name for SQL text that a record or a caller brought along. Quoted so, it can only be a name, and SQLite refuses one
 * that the table or the database does not have.
 */
export const identifier = (name: string) => `\`${name.replaceAll('`', '``')}\``;
