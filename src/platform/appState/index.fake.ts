import { listeners } from '../listeners';
import { pressBack } from './backButton';
import type { AppStateName } from './types';

let state: AppStateName = 'active';
const changes = listeners<AppStateName>();

export const appState = () => state;
export const onAppState = changes.add;
export { onBackButton } from './backButton';

export const fakeApp = {
  go(next: AppStateName) {
    state = next;
    changes.tell(next);
  },
  pressBack,
};
