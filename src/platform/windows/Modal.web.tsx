import { useEffect, useEffectEvent } from 'react';
import { type ModalProps, Modal as Window } from 'react-native';
import { onBackButton } from '../appState';

interface Props extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose: () => void;
}

/** The back button is that of the window in front, as on a phone. */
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
