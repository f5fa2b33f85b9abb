import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { showPushHere } from '@/core/events/push';
import { MessageForm, type MessageFormHandle } from '@/core/screens/messages/MessageForm';
import type { PushMessage } from '@/platform/push/types';
import type { PushRule } from './pushRules';
import { followMessage } from './usePushLinks';

/** Shows messages that arrive while the home is in front. On other screens, the application shows them in a card. */
export function PushBanner({ duration, type }: NonNullable<PushRule['banner']>) {
  const banner = useRef<MessageFormHandle>(null);
  const [message, setMessage] = useState<PushMessage>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    return showPushHere((received) => {
      setMessage(received);
      banner.current?.showMessage(received.notification?.title, received.notification?.body, duration);
    });
  }, [isFocused, duration]);
  return (
    <MessageForm
      ref={banner}
      animation="slideY"
      type={type}
      messageHeight={100}
      callBack={() => message && void followMessage(message, 'opened')}
    />
  );
}
