import type { Database } from './types';

/** Callers that open the same name share one connection. After a failure it can be opened again. */
export function onePerName(open: (name: string) => Promise<Database>) {
  const opened = new Map<string, Promise<Database>>();
  return (name: string): Promise<Database> => {
    const known = opened.get(name);
    if (known) return known;
    const forget = () => void opened.delete(name);
    const database = open(name).then((connection) => ({
      ...connection,
      close: () => {
        forget();
        return connection.close();
      },
    }));
    opened.set(name, database);
    database.catch(forget);
    return database;
  };
}
