import { memo, type ReactNode, useState } from 'react';

export interface PagesProps {
  count: number;
  renderPage: (index: number) => ReactNode;
  /** The page shown. */
  index: number;
  onIndex: (index: number) => void;
  swipe?: boolean;
  /** Whether a page is drawn at the start instead of when it is first seen, for example because it reacts to events. */
  isEarly?: (index: number) => boolean;
}

/** Tracks which pages are in view (`first` to `last`) and which have been (`seen`). */
export function usePagesInView(index: number) {
  const [view, setView] = useState({ index, first: index, last: index, seen: [index] });
  const show = (first: number, last = first) => {
    if (first === view.first && last === view.last && index === view.index) return;
    setView({ index, first, last, seen: [...new Set([...view.seen, first, last])] });
  };
  if (index !== view.index) show(index);
  return { ...view, show };
}

interface PageProps {
  draw: () => ReactNode;
  visible: boolean;
}

/** A page that is out of view is not drawn again. */
export const LazyPage = memo(
  ({ draw }: PageProps) => draw(),
  (_, next) => !next.visible,
);
