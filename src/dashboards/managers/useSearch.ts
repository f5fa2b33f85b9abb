import { useState } from 'react';

/** What is looked for in rows of the server. The text stays when others come; those show whole until it changes. */
export function useSearch(rows: unknown) {
  const [search, setSearch] = useState<{ text: string; of?: unknown }>({ text: '' });
  return {
    text: search.text,
    wanted: search.of === rows ? search.text : '',
    onChange: (text: string) => setSearch({ text, of: rows }),
  };
}
