// Subscriptions that end with the component; the listener always sees its latest props and state.
import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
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

/**
 * What stands in the place of a screen's content, such as a form, is left in place of the screen: by the back button,
 * and by a swipe from an iPhone's edge.
 */
export function useWayBack(isInside: boolean, leave: () => unknown) {
  const navigation = useNavigation();
  useBackButton(() => {
    const isAsked = isInside && navigation.isFocused();
    if (isAsked) leave();
    return isAsked;
  });
  usePreventRemove(isInside, ({ data: { action } }) => {
    // Only a swipe pops; whoever closes the screen means it.
    if (action.type === 'POP') leave();
    else navigation.dispatch(action);
  });
}

/** The screen opened, or came to the front again. */
export function useFocus(listener: () => void) {
  const tell = useEffectEvent(listener);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused]);
}
