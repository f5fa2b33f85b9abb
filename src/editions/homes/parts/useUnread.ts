import { useState } from 'react';
import { useEvent, useFocus } from '@/core/events/hooks';
import { getLstMessengerNotSeen } from '@/storage/queries/messages';

/**
 * The number of unread messages. It is counted whenever the home comes to the front, and when messages have arrived or
 * were read.
 */
export function useUnread() {
  const [unread, setUnread] = useState(0);
  const count = async () => {
    const messages = await getLstMessengerNotSeen();
    if (messages) setUnread(messages.length);
  };
  useFocus(count);
  useEvent('RELOAD_NOTIFY_LIST', count);
  return unread;
}
