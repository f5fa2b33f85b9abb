import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { doubleTap } from '../view/doubleTap';

/** Lies beside what opened over the page: a press closes that, but not the second half of the double tap that opened it. */
export function Backdrop({ onPress }: { onPress?: () => void }) {
  const [opened] = useState(Date.now);
  const press = () => {
    if (Date.now() - opened > doubleTap) onPress?.();
  };
  return <Pressable aria-label="Đóng" disabled={!onPress} onPress={press} style={StyleSheet.absoluteFill} />;
}
