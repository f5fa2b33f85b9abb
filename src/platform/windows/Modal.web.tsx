import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as Window } from 'react-native';
import { onBackButton } from '../appState';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose: () => void;
}

/** Sends the back button to the window in front, as a phone does. */
export function Modal({ onRequestClose, ...props }: Props) {
  const { visible } = props;
  const ask = useEffectEvent(onRequestClose);
  useEffect(() => {
    if (!visible) return;
    return onBackButton(() => {
      ask();
      return true;
    });
  }, [visible]);
  return <Window {...props} />;
}
