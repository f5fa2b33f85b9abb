import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { MaterialPicture } from '../stock/MaterialPicture';

/** Material in a group of the server's stock. Its other members are sent back, too. */
export interface StockItem {
  POPName: string | null;
  Image: string | null;
  Quantity: number | null;
  DamagedShipping?: number | null;
  /** An empty text if the user has cleared it. */
  DamagedInWarehouse?: number | '' | null;
}

interface Props {
  item: StockItem;
  index: number;
  onPress?: () => void;
  children?: ReactNode;
}

export const StockTile = ({ item, index, onPress, children }: Props) => (
  <Card onPress={onPress} style={styles.tile}>
    <MaterialPicture image={item.Image} count={item.Quantity} size={96} />
    <AppText style={styles.name}>{phrase`${index + 1}. ${item.POPName}`}</AppText>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  tile: { flex: 1, margin: space.s, alignItems: 'center' },
  name: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
});
