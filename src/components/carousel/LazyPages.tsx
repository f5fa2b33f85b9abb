import { memo, type ReactNode, useState } from 'react';

export interface PagesProps {
  count: number;
  renderPage: (index: number) => ReactNode;
  /** The page shown. */
  index: number;
  onIndex: (index: number) => void;
  swipe?: boolean;
  /** Whether a page is drawn at the start, since it hears of what happens while another one is in view. */
  isEarly?: (index: number) => boolean;
}

/** Knows which pages are in view and which were: only those are drawn. */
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

/** While nobody sees a page, nothing of it is drawn again. */
export const LazyPage = memo(
  ({ draw }: PageProps) => draw(),
  (_, next) => !next.visible,
);
