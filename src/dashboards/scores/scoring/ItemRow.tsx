import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { ListRow } from '@/components/view/ListRow';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { KPIItem } from '@/storage/dashboard/kpiRequests';
import { space, touch } from '@/Themes/tokens';

interface Props {
  item: KPIItem;
  /** The icon of a ticked item. */
  mark: { icon: string; color: string };
  isOpen: boolean;
  onTick: () => void;
}

/** An item with its points, which the user can tick. */
export function ItemRow({ item, mark, isOpen, onTick }: Props) {
  const colors = useColors();
  const isTicked = isOn(item.IsChecked);
  const isLocked = isOn(item.isLock) || !isOpen;
  const [icon, color] = isTicked ? [mark.icon, readable(mark.color, colors.light)] : ['ellipse-outline', colors.dark];
  return (
    <Press role="checkbox" aria-checked={isTicked} disabled={isLocked} onPress={onTick}>
      <ListRow style={[styles.row, isLocked && styles.locked]}>
        <Icon name={icon} size={20} color={color} />
        <AppText style={styles.name}>{item.KPIName}</AppText>
        <AppText style={[styles.points, { color: readable(colors.red, colors.light) }]}>{item.mPoint}</AppText>
      </ListRow>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: touch },
  locked: { opacity: 0.4 },
  name: { flex: 1 },
  points: { fontWeight: '700', paddingLeft: space.xs },
});
