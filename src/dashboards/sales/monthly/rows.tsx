import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { space, touch } from '@/Themes/tokens';
import { CardHead } from '../../parts/CardHead';
import { NotedLine } from '../../parts/lines';
import type { SalesDetailLine } from './days';

export const StoreHeading = ({ name }: { name: string }) => (
  <View style={styles.store}>
    <CardHead icon="store" title={name} />
  </View>
);

interface SaleProps {
  line: SalesDetailLine;
  texts: readonly string[];
  hasPhotos?: boolean;
}

export function SaleRow({ line, texts, hasPhotos }: SaleProps) {
  const { danger } = useColors();
  const photos = (hasPhotos && listIn<NonNullable<SalesDetailLine['listPhoto']>[number]>(line.listPhoto)) || [];
  return (
    <NotedLine figure={line.Quantity} texts={texts}>
      {photos.length > 0 && (
        <Press aria-label={`Xem hình (${photos.length})`} onPress={() => viewPhotos(photos)} style={styles.photos}>
          <Icon name="images" size={22} />
          <View>
            <Badge text={photos.length} color={danger} />
          </View>
        </Press>
      )}
    </NotedLine>
  );
}

const styles = StyleSheet.create({
  store: { paddingHorizontal: space.l, paddingTop: space.m, paddingBottom: space.s },
  photos: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
