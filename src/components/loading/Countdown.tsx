import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '@/core/view/AppText';

/** Counts the seconds from 30 down to 0 and stays there. It starts again each time it is shown. */
export function Countdown({ style }: { style: StyleProp<TextStyle> }) {
  const [left, setLeft] = useState(30);
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return <AppText style={style}>{left}</AppText>;
}
