import type { Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface MessageFormHandle {
  /** Milliseconds until it leaves by itself; 1500 unless given. */
  showMessage(title?: string, message?: string, duration?: number): void;
}

interface Props {
  ref?: Ref<MessageFormHandle>;
  animation?: 'zoom' | 'slideX' | 'slideY';
  position?: 'top' | 'center' | 'bottom';
  type?: 'info' | 'success' | 'warning' | 'error';
  messageHeight?: number;
  textStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<ViewStyle>;
  /** The banner was pressed. */
  callBack?: () => void;
}

/** The banner of the homes: `ref.current?.showMessage(title, text, 7000)`. */
export function MessageForm(_props: Props) {
  return null;
}
