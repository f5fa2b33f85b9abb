import type { PushMessage } from '@/platform/push/types';

/** What a push message makes the application do; what is missing stays as it is. */
interface PushEffects {
  /** Opens this in-app message; 0 closes an open one. */
  inAppId?: number;
  /** A manager's words, in a dialog. */
  words?: string;
  /** The report of a store is to be done again. */
  task?: { shopId: number; reportId: number };
  /** Shows the message above the current screen, when it has words. */
  banner?: boolean;
}

const wholeNumber = (text?: string) => Number.parseInt(text ?? '', 10) || 0;

export function effectsOf({ notification, data }: PushMessage): PushEffects {
  if (data?.type === 'InApp') return { inAppId: wholeNumber(data.messengerId) };
  const banner = !!(notification?.title || notification?.body);
  if (data?.type !== 'REQUEST') return { banner };
  const task = { shopId: wholeNumber(data.shopId), reportId: wholeNumber(data.reportId) };
  return { words: notification?.body, task, banner };
}
