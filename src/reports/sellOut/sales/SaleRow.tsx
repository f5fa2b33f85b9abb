import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { pageErrorAnimation } from '@/components/animation/animations';
import { ButtonAction } from '@/components/form/ButtonAction';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { PhotoSource } from '@/photos/ownPhotos';
import type { Sale } from '@/storage/sellOut/sales';
import { space } from '@/Themes/tokens';
import { isNoSale, linesOf } from './saleTexts';

interface Props {
  sale: Sale;
  /** The number of photos of its invoice. */
  photoCount: number;
  /** Whether sales may be changed now; those that are sent stay as they are. */
  isOpen: boolean;
  onEdit: () => void;
  onDelete: () => void;
  onPhoto: (source: PhotoSource) => void;
  onAlbum: () => void;
}

/** A sale of the visit, or that nothing was sold. */
export function SaleRow({ sale, photoCount, isOpen, onEdit, onDelete, onPhoto, onAlbum }: Props) {
  const { danger, info, accent } = useColors();
  const mayChange = isOpen && sale.upload !== 1;
  return (
    <View style={styles.row}>
      <GmailStyleSwipeableRow deleteItem={onDelete} enableRight={!mayChange}>
        {isNoSale(sale) ? (
          <NoSale sale={sale} />
        ) : (
          <Press disabled={!mayChange} onPress={onEdit}>
            <Card style={styles.card}>
              <View style={styles.texts}>
                {linesOf(sale).map((line, index) => (
                  <AppText key={line} style={index === 0 && { fontWeight: '600' }}>
                    {line}
                  </AppText>
                ))}
                {photoCount > 0 && (
                  <View style={styles.photos}>
                    {mayChange && (
                      <>
                        <ButtonAction iconName="camera" iconColor={accent} onPress={() => onPhoto('camera')} />
                        <ButtonAction iconName="attach" iconColor={accent} onPress={() => onPhoto('library')} />
                      </>
                    )}
                    <ButtonAction iconName="images" iconColor={accent} onPress={onAlbum} />
                    <Badge text={photoCount} color={info} />
                  </View>
                )}
              </View>
              <Badge text={sale.quantity ?? 0} color={sale.upload === 1 ? info : danger} />
            </Card>
          </Press>
        )}
      </GmailStyleSwipeableRow>
    </View>
  );
}

function NoSale({ sale }: Pick<Props, 'sale'>) {
  const { danger, light } = useColors();
  return (
    <Card style={styles.card}>
      <Animation source={pageErrorAnimation} style={styles.picture} />
      <AppText style={[styles.texts, { color: readable(danger, light) }]}>
        {phrase`Hôm nay, không bán được sản phẩm nào (${sale.productName})`}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.l, marginBottom: space.m },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1, gap: 2 },
  photos: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingTop: space.s },
  picture: { width: 72, height: 72 },
});
