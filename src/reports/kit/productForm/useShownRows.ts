import { useState } from 'react';
import { finder } from '@/core/format/text';
import { useLater } from '@/core/view/useLater';

export type Filter = 'entered' | 'empty' | 'added' | 'wrong' | 'chosen';

/** The rows that each filter keeps. */
export type Fits<Row> = Partial<Record<Filter, (row: Row) => boolean>>;

/** What components outside the list can do with the filters. */
export type Filters = Pick<ReturnType<typeof useShownRows>, 'isOn' | 'turn' | 'showAll'>;

interface Options<Row> {
  id: keyof Row;
  searchIn: readonly (keyof Row)[];
  fits: Fits<Row>;
}

/**
 * The rows that pass the search and the filters. A filter selects its rows when it is turned on, so a row stays in view
 * while the user changes its value.
 */
export function useShownRows<Row extends object>(rows: readonly Row[], { id, searchIn, fits }: Options<Row>) {
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<Partial<Record<Filter, ReadonlySet<unknown>>>>({});

  // The letter that was typed shows at once, the rows it finds a moment later.
  const found = finder(useLater(search));
  const kept = Object.values(filters);
  const shown = rows.filter(
    (row) => found(...searchIn.map((name) => row[name])) && kept.every((ids) => ids.has(row[id])),
  );

  const turn = (filter: Filter, isOn: boolean) => {
    const fitting = rows.filter((row) => fits[filter]?.(row));
    setFilters(({ [filter]: _, ...others }) =>
      isOn ? { ...others, [filter]: new Set(fitting.map((row) => row[id])) } : others,
    );
  };
  const showAll = () => {
    setSearch('');
    setFilters({});
  };
  return { shown, search, setSearch, isOn: (filter: Filter) => !!filters[filter], turn, showAll };
}
