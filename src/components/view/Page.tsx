import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useColors } from '@/core/state/store';

/** The background of a screen. It keeps the content above the system's bar. */
export function Page({ children }: { children: ReactNode }) {
  const { backgroundContent } = useColors();
  const { bottom } = useSafeAreaInsets();
  return <View style={{ flex: 1, backgroundColor: backgroundContent, paddingBottom: bottom }}>{children}</View>;
}
