import { StyleSheet } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

/** The line at the top of a sheet. */
export const SheetTitle = ({ children }: { children: string | null }) => (
  <AppText role="heading" style={styles.title}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  title: {
    fontSize: font.title,
    fontWeight: '700',
    textAlign: 'center',
    paddingHorizontal: space.l,
    paddingBottom: space.m,
  },
});
