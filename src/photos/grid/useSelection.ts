import { useState } from 'react';

interface Selectable {
  id: number;
}

export type Selection<Photo extends Selectable = Selectable> = ReturnType<typeof useSelection<Photo>>;

/** The photos that the user picks out, in the order of the picking. */
export function useSelection<Photo extends Selectable>() {
  const [chosen, setChosen] = useState<Photo[] | null>(null);
  const has = ({ id }: Photo) => !!chosen?.some((photo) => photo.id === id);
  return {
    isOn: chosen !== null,
    chosen: chosen ?? [],
    has,
    start: (photos: Photo[] = []) => setChosen(photos),
    toggle: (photo: Photo) =>
      setChosen((known = []) => {
        const others = known?.filter(({ id }) => id !== photo.id) ?? [];
        return others.length === known?.length ? [...others, photo] : others;
      }),
    end: () => setChosen(null),
  };
}
