import { listeners } from '../listeners';
import type { AppStateName } from './types';

let state: AppStateName = 'active';
const changes = listeners<AppStateName>();
const backHandlers: (() => boolean)[] = [];

export const appState = () => state;
export const onAppState = changes.add;

export function onBackButton(handler: () => boolean) {
  backHandlers.unshift(handler);
  return () => {
    backHandlers.splice(backHandlers.indexOf(handler), 1);
  };
}

export const fakeApp = {
  go(next: AppStateName) {
    state = next;
    changes.tell(next);
  },
  /** Answers whether a handler took the press; the latest is asked first. */
  pressBack: () => backHandlers.some((handler) => handler()),
};
