import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { ListRow } from '@/components/view/ListRow';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, radius, space, touch } from '@/Themes/tokens';
import type { SalesDetailLine } from './days';

interface DayProps {
  date: string | null;
  isOpen: boolean;
  onPress: () => void;
}

export function DayRow({ date, isOpen, onPress }: DayProps) {
  const { accent, greylight, light, surface } = useColors();
  return (
    <Press
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.day, { backgroundColor: isOpen ? surface : light, borderColor: surface }]}
    >
      <Icon name="calendar-alt" size={16} color={accent} />
      <AppText style={styles.date}>{date}</AppText>
      <Icon name={isOpen ? 'angle-up' : 'angle-down'} size={16} color={greylight} />
    </Press>
  );
}

export function StoreHeading({ name }: { name: string }) {
  const { accent } = useColors();
  return (
    <View style={styles.store}>
      <Icon name="store" size={14} color={accent} />
      <AppText role="heading" style={styles.name}>
        {name}
      </AppText>
    </View>
  );
}

interface SaleProps {
  line: SalesDetailLine;
  texts: readonly string[];
  hasPhotos?: boolean;
}

export function SaleRow({ line, texts, hasPhotos }: SaleProps) {
  const { danger, success } = useColors();
  const { fill, letters } = filled(success);
  const photos = (hasPhotos && listIn<NonNullable<SalesDetailLine['listPhoto']>[number]>(line.listPhoto)) || [];
  return (
    <ListRow>
      <View style={[styles.quantity, { backgroundColor: fill }]}>
        <AppText style={[styles.number, { color: letters }]}>{line.Quantity}</AppText>
      </View>
      <View style={styles.texts}>
        {texts.map((text) => (
          <AppText key={text} style={styles.text}>
            {text}
          </AppText>
        ))}
      </View>
      {photos.length > 0 && (
        <Press aria-label={`Xem hình (${photos.length})`} onPress={() => viewPhotos(photos)} style={styles.photos}>
          <Icon name="images" size={22} />
          <View>
            <Badge text={photos.length} color={danger} />
          </View>
        </Press>
      )}
    </ListRow>
  );
}

const styles = StyleSheet.create({
  day: {
    minHeight: touch + space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderBottomWidth: 1,
  },
  date: { flex: 1, fontWeight: '700' },
  store: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingTop: space.m,
    paddingBottom: space.s,
  },
  name: { flex: 1, fontSize: font.small, fontWeight: '700' },
  quantity: {
    minWidth: touch,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
  },
  number: { fontSize: font.title, fontWeight: '700' },
  texts: { flex: 1, gap: 2 },
  text: { fontSize: font.small },
  photos: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
