import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

/** A page of the gallery whose examples scroll. */
export const Examples = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: space.l, gap: space.xl }}>
    {children}
  </ScrollView>
);

export function Example({ title, children }: { title: string; children: ReactNode }) {
  const { greylight } = useColors();
  return (
    <View style={{ gap: space.s }}>
      <AppText style={{ fontSize: font.small, color: greylight }}>{title}</AppText>
      {children}
    </View>
  );
}
