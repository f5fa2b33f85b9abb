import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useColors } from '@/core/state/store';
import { paint } from './paint';
import type { AnimationProps } from './types';

/**
 * lottie-react-native's own web build fetches its player from outside; this one is plain JavaScript of ours, which the
 * first screen does not wait for.
 */
const player = () => import('lottie-web/build/player/lottie_light');

export function Animation({ source, loop = true, color, style }: AnimationProps) {
  const { accent } = useColors();
  const box = useRef<View>(null);
  const tint = color ?? accent;
  useEffect(() => {
    let end = () => {};
    let isWanted = true;
    void player().then(({ default: lottie }) => {
      if (!isWanted) return;
      const container = box.current as unknown as Element;
      const animation = lottie.loadAnimation({ container, renderer: 'svg', loop, animationData: paint(source, tint) });
      end = () => animation.destroy();
    });
    return () => {
      isWanted = false;
      end();
    };
  }, [source, loop, tint]);
  return <View ref={box} style={style} />;
}
