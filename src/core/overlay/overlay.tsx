// Everything that can be opened from anywhere: sheets and dialogs, which are stacked above the screens, and messages in
// strips at the window's edges, which take room from the screen.
import { type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { onBackButton } from '@/platform/appState';
import { Frame } from '../view/Frame';
import { NotDrawn } from './NotDrawn';
import { type Strip, StripFrame, slide } from './StripFrame';

interface Item extends OverlayOptions {
  key: number;
  host: string;
  node: ReactNode;
}

interface State {
  hosts: string[];
  items: Item[];
  strips: Strip[];
  /** Strips are opening or closing. */
  isMoving: boolean;
}

let state: State = { hosts: [], items: [], strips: [], isMoving: false };
let keys = 0;
const listeners = new Set<() => void>();

function set(change: Partial<State>) {
  state = { ...state, ...change };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

interface OverlayOptions {
  /** Of several dialogs in a window only the newest is shown; the others follow when it closes. */
  isDialog?: true;
  /** The keyboard stays open. Otherwise it closes, because it would cover half of what opens. */
  keepsKeyboard?: boolean;
  /** A message at the upper edge doesn't move it, so taps count also while the message opens. */
  staysPut?: boolean;
  /** Is called for the phone's back button while this is on top. */
  onBack?: () => void;
  /**
   * Is called when the content cannot be drawn or its window was closed, so that waiting code goes on. Without it, the
   * content of a closed window is shown in the window below.
   */
  onGone?: () => void;
}

/** Shows something above everything and returns a function that removes it. */
export function pushOverlay(node: ReactNode, options: OverlayOptions = {}): () => void {
  if (!options.keepsKeyboard) Keyboard.dismiss();
  const key = ++keys;
  set({ items: [...state.items, { key, host: state.hosts.at(-1) ?? '', node, ...options }] });
  return () => set({ items: state.items.filter((item) => item.key !== key) });
}

/**
 * Handles the back button inside a react-native Modal, where no other listener gets it. Returns whether something is
 * open above the modal's content.
 */
export function closeTopOverlay(): boolean {
  const top = state.items.findLast((item) => item.host === state.hosts.at(-1));
  top?.onBack?.();
  return !!top;
}

function giveUp(lost: Item) {
  set({ items: state.items.filter((item) => item !== lost) });
  lost.onGone?.();
}

let start: ReturnType<typeof setTimeout>;
let rest: ReturnType<typeof setTimeout>;

function moveStrips(strips: Strip[]) {
  set({ strips });
  clearTimeout(start);
  clearTimeout(rest);
  // A tap that leaves a field may open a message, and must still reach what it was aimed at.
  start = setTimeout(() => set({ isMoving: true }), 50);
  rest = setTimeout(() => set({ strips: state.strips.filter(({ isOpen }) => isOpen), isMoving: false }), slide + 50);
}

/** Shows a strip at an edge of the window in front, and returns a function that closes it. */
export function pushStrip(strip: Pick<Strip, 'edge' | 'node' | 'onTouch'>): () => void {
  const key = ++keys;
  moveStrips([...state.strips, { ...strip, key, height: 0, isOpen: true }]);
  return () => moveStrips(withStrip(key, { height: 0, isOpen: false }));
}

const withStrip = (key: number, change: Partial<Strip>) =>
  state.strips.map((strip) => (strip.key === key ? { ...strip, ...change } : strip));

const measureStrip = (key: number, height: number) => set({ strips: withStrip(key, { height }) });

/** Wraps everything that a window shows: once at the root, and in each react-native Modal. */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const id = useId();
  const { hosts, items, strips, isMoving } = useSyncExternalStore(subscribe, () => state);

  useEffect(() => {
    // What was opened before there was any host belongs to the first one.
    set({ hosts: [...state.hosts, id], items: state.items.map((item) => (item.host ? item : { ...item, host: id })) });
    return () => {
      const hosts = state.hosts.filter((host) => host !== id);
      const below = hosts.at(-1);
      const lost = state.items.filter((item) => item.host === id && (item.onGone || !below));
      const kept = state.items.filter((item) => !lost.includes(item));
      set({ hosts, items: kept.map((item) => (item.host === id && below ? { ...item, host: below } : item)) });
      for (const item of lost) item.onGone?.();
    };
  }, [id]);

  const own = items.filter((item) => item.host === id);
  const top = own.at(-1);
  const dialog = own.findLast(({ isDialog }) => isDialog);
  const isStill = top?.staysPut && strips.every(({ edge }) => edge === 'top');
  useEffect(() => {
    if (!top) return;
    return onBackButton(() => {
      top.onBack?.();
      return true;
    });
  }, [top]);

  return (
    <StripFrame strips={strips} isFront={hosts.at(-1) === id} isMoving={isMoving && !isStill} onMeasure={measureStrip}>
      {children}
      {own.length > 0 && (
        // Not in a `GestureHandlerRootView`, which each window has already: on Android it would keep every touch from
        // the screen below.
        <View
          style={[StyleSheet.absoluteFill, { zIndex: 1000 }]}
          pointerEvents="box-none"
          // React Native ignores `aria-modal` on a view, so an iPhone would also read out the screen behind. A picture
          // that is only composed here, unseen, is neither a dialog nor has an `onBack`.
          accessibilityViewIsModal={own.some(({ isDialog, onBack }) => isDialog || onBack)}
        >
          {own.map(
            (item) =>
              (!item.isDialog || item === dialog) && (
                <Frame key={item.key} instead={() => <NotDrawn onClose={() => giveUp(item)} />}>
                  {item.node}
                </Frame>
              ),
          )}
        </View>
      )}
    </StripFrame>
  );
}
