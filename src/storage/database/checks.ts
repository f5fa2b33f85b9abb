/**
 * Throws an Error with a plain message when a parameter has the wrong shape, and otherwise does
 * nothing. The writing functions call these checks inside `answer`, so their callers receive the
 * message as `{ err }`.
 */
const classOf = (value: unknown) => Object.prototype.toString.call(value);

const fail = (message: string): never => {
  throw new Error(message);
};

/**
 * Refuses every falsy value, so an empty text and 0 count as missing, while `[]` and `{}` pass.
 */
const required = (...values: unknown[]) => {
  if (!values.every(Boolean)) fail('Required parameter missing');
};

/** Functions that throw for wrong parameters, for example from a server's reply, before they become SQL. */
export const check = {
  tableName(name: unknown) {
    required(name);
    if (typeof name !== 'string') fail(`Parameter tableName expects string but ${typeof name}`);
  },
  definition(definition: { tableFields?: unknown } | undefined) {
    required(definition);
    const fields = definition?.tableFields;
    if (!Array.isArray(fields)) fail(`Parameter tableFields expects array but ${typeof fields}`);
  },
  items(items: unknown) {
    required(items);
    if (!Array.isArray(items)) fail(`Parameter items expects array but ${typeof items}`);
  },
  columns(columns: unknown) {
    required(columns);
    if (columns !== '*' && !Array.isArray(columns)) {
      fail(`Parameter columns expects Array or '*' but ${classOf(columns)}`);
    }
  },
  item(item: unknown) {
    required(item);
    if (classOf(item) !== '[object Object]') fail(`Parameter item expects object but ${classOf(item)}`);
  },
  // Without `required`, undefined gets the message about its type. An empty text passes here, but
  // `Update` then refuses it because it is no column.
  primaryKey(key: unknown) {
    if (typeof key !== 'string') fail(`Parameter primaryKey expects string but ${typeof key}`);
  },
};
