import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  title: string;
  canApply?: boolean;
  /** Text of the button. */
  apply?: string;
  onApply: () => void;
  children: ReactNode;
}

/** The content of a sheet whose choice counts only once its button is pressed. */
export const SheetBody = ({ title, canApply = true, apply = 'Áp dụng', onApply, children }: Props) => (
  <ScrollView contentContainerStyle={styles.body} bounces={false}>
    <AppText role="heading" style={styles.title}>
      {title}
    </AppText>
    {children}
    <Button title={apply} disabled={!canApply} onPress={onApply} style={styles.apply} />
  </ScrollView>
);

const styles = StyleSheet.create({
  body: { paddingBottom: space.l, gap: space.s },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  apply: { marginHorizontal: space.l },
});
