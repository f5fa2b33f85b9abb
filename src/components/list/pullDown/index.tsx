import { RefreshControl } from 'react-native';
import { useColors } from '@/core/state/store';
import type { PullDownProps } from './types';

/** The `refreshControl` of a list: pulling it down at its top refreshes it. */
export function PullDown(props: PullDownProps) {
  const { accent, light } = useColors();
  return (
    <RefreshControl
      colors={[accent]}
      progressBackgroundColor={light}
      tintColor={accent}
      titleColor={accent}
      // The scroll view adds further props.
      {...props}
    />
  );
}
