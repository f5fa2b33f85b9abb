import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { space } from '@/Themes/tokens';

/** The search field above a list that is as wide as the window. */
export const SearchLine = (field: Omit<ComponentProps<typeof SearchField>, 'containerStyle'>) => (
  <SearchField {...field} containerStyle={styles.line} />
);

const styles = StyleSheet.create({ line: { marginHorizontal: space.l, marginVertical: space.s } });
