import { useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useColors } from '@/core/state/store';
import { paint } from './paint';
import type { AnimationProps } from './types';

/**
 * The web build of lottie-react-native downloads its player from another server. This one is part of the application,
 * and is loaded separately so that the first screen does not wait for it.
 */
const player = () => import('lottie-web/build/player/lottie_light');

export function Animation({ source, loop = true, color, style }: AnimationProps) {
  const { accent } = useColors();
  const box = useRef<ViewInstance>(null);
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
