import { useEffect, useState } from 'react';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { timeLeft } from './timeLeft';

/** Counts down to a deadline by the phone's clock. */
export function CountTime({ endTime }: { endTime: string | null }) {
  const { red, light } = useColors();
  const [text, setText] = useState<string | undefined>('00:00:00');
  useEffect(() => {
    const end = dayjs(endTime ?? '', 'YYYY-MM-DD HH:mm:ss').valueOf();
    let frame: number;
    // Most frames leave the text as it is, and draw nothing.
    const count = () => {
      const left = timeLeft(end - Date.now());
      setText(left);
      if (left) frame = requestAnimationFrame(count);
    };
    count();
    return () => cancelAnimationFrame(frame);
  }, [endTime]);
  if (text) return <AppText style={{ fontVariant: ['tabular-nums'] }}>{text}</AppText>;
  return <AppText style={{ color: readable(red, light) }}>đã hết hạn</AppText>;
}
