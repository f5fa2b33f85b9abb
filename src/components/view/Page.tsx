import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '@/core/state/store';

interface Props {
  /** It lies in another page, which keeps clear of the system's bar. */
  isInner?: boolean;
  children: ReactNode;
}

/** The ground of a screen, above the system's bar. */
export function Page({ isInner, children }: Props) {
  const { backgroundContent } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor: backgroundContent, paddingBottom: isInner ? 0 : bottom }}>{children}</View>
  );
}
