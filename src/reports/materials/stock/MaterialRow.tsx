/*
 * Lays out one material as a card, with `MaterialPicture` on the left and the title above whatever
 * the caller nests in it. It holds no state, so inputs among the children report straight to the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { MaterialPicture } from './MaterialPicture';

interface Props {
  image: string | null | undefined;
  /** Shown on the picture. */
  count?: number | string | null;
  title: string | null;
  /** Further texts and inputs. */
  children?: ReactNode;
}

export const MaterialRow = ({ image, count, title, children }: Props) => (
  <Card style={styles.card}>
    <MaterialPicture image={image} count={count} />
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      {children}
    </View>
  </Card>
);

/**
 * `flex: 1` limits the texts to the width beside the picture, which also gives nested input lines
 * a width to fill.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.l, marginHorizontal: space.l, marginVertical: space.xs },
  texts: { flex: 1, gap: space.xs },
  title: { fontWeight: '600' },
});
