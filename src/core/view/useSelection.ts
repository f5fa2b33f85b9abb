import { useState } from 'react';

interface Selectable {
  id: number;
}

export type Selection<Row extends Selectable = Selectable> = ReturnType<typeof useSelection<Row>>;

/** The rows or photos that the user selects, in the order of their selection. */
export function useSelection<Row extends Selectable>() {
  const [chosen, setChosen] = useState<Row[] | null>(null);
  const has = ({ id }: Selectable) => !!chosen?.some((row) => row.id === id);
  return {
    isOn: chosen !== null,
    chosen: chosen ?? [],
    has,
    start: (rows: Row[] = []) => setChosen(rows),
    toggle: (row: Row) =>
      setChosen((known = []) => {
        const others = known?.filter(({ id }) => id !== row.id) ?? [];
        return others.length === known?.length ? [...others, row] : others;
      }),
    end: () => setChosen(null),
  };
}
