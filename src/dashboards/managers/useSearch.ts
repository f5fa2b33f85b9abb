import { useState } from 'react';

/**
 * The search in rows of the server. When new rows are loaded, the text stays in the field, but it filters them only
 * once the user changes it.
 */
export function useSearch(rows: unknown) {
  const [search, setSearch] = useState<{ text: string; of?: unknown }>({ text: '' });
  return {
    text: search.text,
    wanted: search.of === rows ? search.text : '',
    onChange: (text: string) => setSearch({ text, of: rows }),
  };
}
