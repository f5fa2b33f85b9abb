import LottieView from 'lottie-react-native';
import { useColors } from '@/core/state/store';
import { paint } from './paint';
import type { AnimationProps } from './types';

export function Animation({ source, loop = true, color, style }: AnimationProps) {
  const { accent } = useColors();
  return (
    <LottieView
      key={String(loop)}
      source={paint(source, color ?? accent) as never}
      autoPlay
      loop={loop}
      style={style}
    />
  );
}
