import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  label?: string | null;
  isRequired?: boolean;
  children: ReactNode;
}

/** For the inputs that have no title of their own. */
export function Labelled({ label, isRequired, children }: Props) {
  const { red } = useColors();
  return (
    <View role="group" aria-label={label ?? undefined} style={styles.question}>
      {!!label && (
        <AppText style={styles.label}>
          {label}
          {isRequired && <AppText style={{ color: red }}> *</AppText>}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: space.s },
  label: { fontSize: font.small, fontWeight: '700' },
});
