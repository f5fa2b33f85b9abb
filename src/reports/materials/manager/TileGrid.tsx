import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';

/** How a function of the material manager is shown. */
export interface Tile {
  icon?: string;
  color?: string;
  /** On the icon. */
  count?: string | number;
  /** Large, above the name. */
  detail?: string | null;
  name: string;
  /** Below the name, with an arrow. */
  more?: string;
}

interface Props<Item> {
  /** Undefined if the request failed. */
  items: readonly Item[] | undefined;
  tileOf: (item: Item) => Tile;
  onPress: (item: Item) => void;
  isLoading: boolean;
  onRefresh: () => void;
  refreshTitle?: string;
}

/** The functions of a manager, two in a line. */
export function TileGrid<Item extends object>({
  items,
  tileOf,
  onPress,
  isLoading,
  onRefresh,
  refreshTitle,
}: Props<Item>) {
  if (!items?.length) {
    if (isLoading) return <LoadingView isLoading title={refreshTitle} />;
    return <NoRows text="Chưa có chức năng" isKnown={!!items} onRetry={onRefresh} />;
  }
  return (
    <GroupedList
      rows={items}
      columns={2}
      refreshing={isLoading}
      onRefresh={onRefresh}
      refreshTitle={refreshTitle}
      header={<View style={styles.end} />}
      footer={<View style={styles.end} />}
      renderRow={(item) => <TileCard tile={tileOf(item)} onPress={() => onPress(item)} />}
    />
  );
}

function TileCard({ tile, onPress }: { tile: Tile; onPress: () => void }) {
  const colors = useColors();
  const { icon, color = colors.accent, count, detail, name, more } = tile;
  return (
    <Card onPress={onPress} style={styles.tile}>
      <View style={[styles.disc, { backgroundColor: colors.surface }]}>
        {!!icon && <Icon name={icon} size={28} color={readable(color, colors.surface)} />}
        {count !== undefined && (
          <View style={styles.count}>
            <Badge text={count} color={colors.red} />
          </View>
        )}
      </View>
      {!!detail && <AppText style={styles.detail}>{detail}</AppText>}
      <AppText style={styles.name}>{name}</AppText>
      {!!more && (
        <View style={styles.more}>
          <AppText style={{ color: colors.accent, fontSize: font.small }}>{more}</AppText>
          <Icon name="arrow-right" size={12} color={colors.accent} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, minHeight: 148, margin: space.s, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 64, height: 64, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', top: -4, right: -8 },
  detail: { fontSize: font.large, fontWeight: '700', textAlign: 'center' },
  name: { fontWeight: '600', textAlign: 'center' },
  more: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  end: { height: space.s },
});
