import type { PushMessage } from '@/platform/push/types';

/** A push message above the current screen, until the user closes it. */
export function Notification(_props: { data: PushMessage; onClose: () => void }) {
  return null;
}
