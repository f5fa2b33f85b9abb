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

/** When and how a home brings the phone up to date. After a sign-in, and when it is pulled down, each does. */
export interface SyncRule extends Pick<HomeSync, 'title' | 'first' | 'busyUntil' | 'dayKey'> {
  /** At a start with a known employee; each time unless set. */
  atStart?: Due;
  /** At a return to the application; never unless set. */
  onReturn?: Due;
  /** Asks for new messages whenever it comes to the front. */
  fetchesMessages?: true;
  /** Looks for a survey that is due. */
  hasSurveys?: true;
  /** Says so without a network, in place of showing what the phone has. */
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
