// lottie-react-native's own web build fetches its player from outside; this one is plain JavaScript of ours.
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/state/store';
import { paint } from './paint';
import type { AnimationProps } from './types';

export function Animation({ source, loop = true, color, style }: AnimationProps) {
  const { accent } = useColors();
  const box = useRef<View>(null);
  const tint = color ?? accent;
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      animationData: paint(source, tint),
    });
    return () => animation.destroy();
  }, [source, loop, tint]);
  return <View ref={box} style={style} />;
}
