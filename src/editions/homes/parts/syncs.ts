import {
  ardwenApp,
  brannocApp,
  demoApp,
  dunmaroApp,
  ferroxApp,
  glnApp,
  jothaApp,
  lumoraApp,
  nolwenApp,
  ofEdition,
  plxApp,
  quiraApp,
  ravenelApp,
  sorvelApp,
  tovrinApp,
  velmarApp,
  wendalApp,
  wexlaApp,
  zephApp,
} from '@/editions/config';
import type { ByEdition } from '@/editions/config/editions';
import type { HomeSync } from '@/storage/download/homeSync';
import type { Due } from './due';

/** When and how a home starts a sync. Every home does after a sign-in, and when the user pulls it down. */
export interface SyncRule extends Pick<HomeSync, 'title' | 'first' | 'busyUntil' | 'dayKey'> {
  /** The condition for a sync at a start with a signed-in employee. By default, there is always one. */
  atStart?: Due;
  /** The condition for a sync at a return to the application. By default, there is none. */
  onReturn?: Due;
  /** Asks for new messages whenever it comes to the front. */
  fetchesMessages?: true;
  /** Looks for a survey that is due. */
  hasSurveys?: true;
  /** Without a network, a sync only tells the user so. By default, it reads the menu of the phone again. */
  refusesOffline?: true;
}

const classHome: SyncRule = { title: 'Sync data', first: 'menus', busyUntil: 2000, hasSurveys: true };
const tovrin: SyncRule = { ...classHome, title: 'Đã đồng bộ dữ liệu' };
const brq: SyncRule = { ...classHome, refusesOffline: true };
const pager: SyncRule = { title: 'SyncData', first: 'menus', busyUntil: 'loaded', onReturn: 'without stores' };
const dataFirst: SyncRule = { title: 'Sync data', hasSurveys: true };
const functionHome: SyncRule = {
  title: 'Đồng bộ dữ liệu',
  first: 'menus',
  atStart: 'without stores',
  fetchesMessages: true,
};

const syncRules: ByEdition<SyncRule> = {
  [tovrinApp]: tovrin,
  [demoApp]: tovrin,
  [jothaApp]: tovrin,
  [plxApp]: tovrin,
  [wexlaApp]: brq,
  [brannocApp]: brq,
  [ferroxApp]: classHome,
  [dunmaroApp]: { ...classHome, busyUntil: 0 },
  [lumoraApp]: { ...tovrin, busyUntil: 1000 },
  [zephApp]: { ...dataFirst, onReturn: 'on another day' },
  [velmarApp]: dataFirst,
  [glnApp]: { ...dataFirst, busyUntil: 'loaded' },
  [quiraApp]: { ...dataFirst, busyUntil: 'loaded', onReturn: 'without stores' },
  [ravenelApp]: pager,
  [sorvelApp]: pager,
  [nolwenApp]: pager,
  [ardwenApp]: { ...pager, onReturn: 'on another day' },
  [wendalApp]: { ...functionHome, atStart: 'once a day', dayKey: 'LOOP_AUTO_DOWNLOAD' },
};

export const syncRule = ofEdition(syncRules, functionHome);
