import {
  ardwenApp,
  brannocApp,
  demoApp,
  dravoApp,
  dunmaroApp,
  ferroxApp,
  jothaApp,
  lumoraApp,
  nolwenApp,
  ofEdition,
  plxApp,
  quiraApp,
  ravenelApp,
  sorvelApp,
  tovrinApp,
  volnaApp,
  wendalApp,
  wexlaApp,
  zephApp,
} from '@/editions/config';
import type { ByEdition } from '@/editions/config/editions';
import type { PushData, PushHandlers } from '@/platform/push/types';

/** How the user opened a message: it started the application, or called it from the background. */
export type Opening = keyof Pick<PushHandlers, 'initial' | 'opened'>;

export interface PushRule {
  /** The messages whose link the home opens. */
  follows: readonly Opening[];
  /** Which message without a link opens the list of messages. */
  lists: (data: PushData, how: Opening) => boolean;
  /** Web pages don't learn who the user is. */
  anonymous?: true;
  /** The home itself shows what arrives while it is in front; `duration` is in milliseconds. */
  banner?: { duration: number; type: 'info' | 'success' };
}

const both = ['initial', 'opened'] as const;
const banner = { duration: 7000, type: 'info' } as const;
const classHome: PushRule = { follows: both, lists: () => true, anonymous: true, banner };
const zeph: PushRule = { follows: both, lists: (_, how) => how === 'opened' };
const functionHome: PushRule = { follows: both, lists: ({ hyperLinks }) => hyperLinks !== undefined };
const volna: PushRule = { ...functionHome, banner: { duration: 5000, type: 'success' } };

export const pushRules: ByEdition<PushRule> = {
  [tovrinApp]: classHome,
  [demoApp]: classHome,
  [jothaApp]: classHome,
  [wexlaApp]: classHome,
  [brannocApp]: classHome,
  [dunmaroApp]: classHome,
  [lumoraApp]: classHome,
  [ferroxApp]: classHome,
  [ravenelApp]: classHome,
  [sorvelApp]: classHome,
  [nolwenApp]: classHome,
  [quiraApp]: { ...classHome, anonymous: undefined },
  [plxApp]: { ...classHome, follows: ['initial'], banner: undefined },
  [zephApp]: zeph,
  [ardwenApp]: { ...zeph, banner },
  [volnaApp]: volna,
  [dravoApp]: volna,
  [wendalApp]: { ...functionHome, follows: [] },
};

export const pushRule = ofEdition(pushRules, functionHome);
