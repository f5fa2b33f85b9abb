import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '@/components/form/FormScroll';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

/** Both views lie on the edition's colour. */
export function Ground({ children }: { children: ReactNode }) {
  const { primary } = useColors();
  const insets = useSafeAreaInsets();
  return (
    <FormScroll
      bottomOffset={110}
      style={{ backgroundColor: primary }}
      contentContainerStyle={[
        styles.page,
        { paddingTop: insets.top + space.m, paddingBottom: insets.bottom + space.l },
      ]}
    >
      {children}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingHorizontal: space.xl, gap: space.m } });
