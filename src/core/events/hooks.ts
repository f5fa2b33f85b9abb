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

/** Calls the listener at each return to the foreground, with the time when the application was left. */
export function useForeground(listener: (left: Date) => void) {
  const tell = useEffectEvent(listener);
  useEffect(() => onForeground((left) => tell(left)), []);
}

/** The handler returns whether it has handled the press. */
export function useBackButton(handler: () => boolean) {
  const ask = useEffectEvent(handler);
  useEffect(() => onBackButton(() => ask()), []);
}

/** Calls the listener when the screen opens or comes to the front again. */
export function useFocus(listener: () => void) {
  const tell = useEffectEvent(listener);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused]);
}
