// Subscriptions that end with the component; the listener always sees its latest props and state.
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onBackButton } from '@/platform/appState';
import { type AppEvents, type EventName, onEvent } from './events';
import { onForeground } from './foreground';

export function useEvent<Name extends EventName>(name: Name, listener: (payload: AppEvents[Name]) => void) {
  const tell = useEffectEvent(listener);
  useEffect(() => onEvent(name, (payload) => tell(payload)), [name]);
}

/** The application came back to the foreground; it was left at that moment. */
export function useForeground(listener: (left: Date) => void) {
  const tell = useEffectEvent(listener);
  useEffect(() => onForeground((left) => tell(left)), []);
}

/** The handler answers whether it took the press. */
export function useBackButton(handler: () => boolean) {
  const ask = useEffectEvent(handler);
  useEffect(() => onBackButton(() => ask()), []);
}

/** The screen opened, or came to the front again. */
export function useFocus(listener: () => void) {
  const tell = useEffectEvent(listener);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused]);
}
