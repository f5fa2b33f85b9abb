import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import type { DisplayStatusRow } from './statuses';

interface Props {
  store: DisplayStatusRow;
  onPress: () => unknown;
  /** Asks the store's employees for the report. */
  onAsk: () => void;
}

export function StoreCard({ store, onPress, onAsk }: Props) {
  const colors = useColors();
  // `dayjs(undefined)` is the current time.
  const updated = dayjs(store.lastUpdate ?? null);
  return (
    <Card style={styles.card}>
      <Press onPress={onPress} style={styles.store}>
        <ItemView isTitle iconName="store" title={phrase`Cửa hàng: ${store.shopName}`} />
        <ItemView iconName="map-marker-alt" title={phrase`ĐC: ${store.address}`} />
        <View style={styles.update}>
          <ItemView iconName="user" title={store.updateBy} />
          {updated.isValid() && <Badge text={updated.fromNow()} color={namedColor(store.colorGroup, colors)} />}
        </View>
      </Press>
      <Button kind="quiet" title="Yêu cầu làm báo cáo" onPress={onAsk} />
    </Card>
  );
}

interface ItemProps {
  iconName: string;
  title: string | null | undefined;
  isTitle?: boolean;
}

/** A line with an icon; without a text there is no line. */
export function ItemView({ iconName, title, isTitle }: ItemProps) {
  const { accent, dark, greylight } = useColors();
  if (!title) return null;
  return (
    <View style={styles.line}>
      <Icon name={iconName} size={14} color={accent} style={styles.icon} />
      <AppText style={[styles.text, isTitle ? { fontWeight: '700', color: dark } : { color: greylight }]}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  store: { gap: space.s },
  card: { marginHorizontal: space.l, marginTop: space.s },
  line: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: space.s },
  icon: { width: 20, textAlign: 'center', paddingTop: 2 },
  text: { flex: 1, fontSize: font.small },
  update: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
});
