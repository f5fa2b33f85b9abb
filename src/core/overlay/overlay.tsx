// One stack of things above the screens (sheets, dialogs, toasts), opened from anywhere.
import { type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { onBackButton } from '@/platform/appState';

interface Item {
  key: number;
  host: string;
  node: ReactNode;
  onBack?: () => void;
  onGone?: () => void;
}

interface State {
  hosts: string[];
  items: Item[];
  toast: ReactNode;
}

let state: State = { hosts: [], items: [], toast: null };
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

interface OverlayEvents {
  /** The phone's back button while this is on top. */
  onBack?: () => void;
  /** The window that held it was closed: whoever waits must go on. Without it the window below shows it on. */
  onGone?: () => void;
}

/** Puts something above everything and answers how to take it away. */
export function pushOverlay(node: ReactNode, events: OverlayEvents = {}): () => void {
  const key = ++keys;
  set({ items: [...state.items, { key, host: state.hosts.at(-1) ?? '', node, ...events }] });
  return () => set({ items: state.items.filter((item) => item.key !== key) });
}

/**
 * The back button inside a react-native Modal, which tells nobody else: answers whether something above the
 * modal's content took it.
 */
export function closeTopOverlay(): boolean {
  const top = state.items.findLast((item) => item.host === state.hosts.at(-1));
  top?.onBack?.();
  return !!top;
}

export const setToast = (toast: ReactNode) => set({ toast });

/** Stands once at the root, and once inside each react-native Modal, which is a window of its own. */
export function OverlayHost({ root = false }: { root?: boolean }) {
  const id = useId();
  const { hosts, items, toast } = useSyncExternalStore(subscribe, () => state);

  useEffect(() => {
    // What was opened before any host stood belongs to the first one.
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
  useEffect(() => {
    if (!top) return;
    return onBackButton(() => {
      top.onBack?.();
      return true;
    });
  }, [top]);

  const ownToast = hosts.at(-1) === id ? toast : null;
  if (!own.length && !ownToast) return null;
  const body = (
    // Not a root of gestures, which each window has: on Android that would keep every touch from the screen below.
    <View style={[StyleSheet.absoluteFill, { zIndex: 1000 }]} pointerEvents="box-none">
      {own.map((item) => (
        <Item key={item.key}>{item.node}</Item>
      ))}
      {ownToast}
    </View>
  );
  return root && Platform.OS === 'ios' ? <FullWindowOverlay>{body}</FullWindowOverlay> : body;
}

const Item = ({ children }: { children: ReactNode }) => children;
