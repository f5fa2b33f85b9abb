import { useEffect, useEffectEvent, useState } from 'react';
import { useEvent } from '@/core/events/hooks';
import { getLstMessengerNotSeen } from '@/storage/queries/messages';

/** Counted when the header comes, and when the user has been in the list of messages. */
export function useUnread() {
  const [unread, setUnread] = useState(0);
  const count = async () => {
    const messages = await getLstMessengerNotSeen();
    if (messages) setUnread(messages.length);
  };
  const start = useEffectEvent(count);
  useEffect(() => void start(), []);
  useEvent('RELOAD_NOTIFY_LIST', count);
  return unread;
}
