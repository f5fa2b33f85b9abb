const places = new WeakMap<EventTarget, { scrollTop: number; isHidden: boolean }>();

const sizes = new ResizeObserver((changes) => {
  for (const { target, contentRect } of changes) {
    const place = places.get(target);
    if (!place) continue;
    const isHidden = !contentRect.height;
    if (place.isHidden && !isHidden) target.scrollTop = place.scrollTop;
    place.isHidden = isHidden;
  }
});

/**
 * Phones keep the screens below the one in front as they are; a browser forgets how far down a hidden one was scrolled.
 * Pages side by side keep their place themselves.
 */
export function keepScrollPlaces() {
  const note = ({ target }: Event) => {
    if (!(target instanceof Element) || places.get(target)?.isHidden) return;
    if (!places.has(target)) sizes.observe(target);
    places.set(target, { scrollTop: target.scrollTop, isHidden: false });
  };
  document.addEventListener('scroll', note, { capture: true, passive: true });
}
