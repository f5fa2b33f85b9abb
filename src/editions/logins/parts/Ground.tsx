import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '@/components/form/FormScroll';
import { belowFocus } from '@/core/screens/login/LoginFields';
import { StatusIcons } from '@/core/view/StatusIcons';
import { space } from '@/Themes/tokens';

/** A screen in one colour, which scrolls above the keyboard. */
export function Ground({ color, children }: { color: string; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <FormScroll
      bottomOffset={belowFocus}
      style={{ backgroundColor: color }}
      contentContainerStyle={[styles.page, { paddingTop: top + space.l, paddingBottom: bottom + space.l }]}
    >
      <StatusIcons ground={color} />
      {children}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingHorizontal: space.l, gap: space.m } });
