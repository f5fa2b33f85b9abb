import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { OfficeDayItem } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { font, radius } from '@/Themes/tokens';
import { detailOf, managerLine, stateOf } from './kinds';
import { RequestFacts } from './RequestFacts';

interface Props {
  item: OfficeDayItem;
  onOpen: () => void;
}

/** Something that an employee has asked for or can ask for, with its state. */
export function RequestView({ item, onOpen }: Props) {
  const note = managerLine(item);
  return (
    <RequestFacts item={item} aside={<State item={item} />} onPress={isOn(item.isChange) ? onOpen : undefined}>
      {note !== undefined && <AppText style={styles.note}>{note}</AppText>}
    </RequestFacts>
  );
}

function State({ item }: { item: OfficeDayItem }) {
  const colors = useColors();
  const { colorStatusName, iconStatusName } = detailOf(item);
  if (!iconStatusName) return null;
  const fill = namedColor(colorStatusName, colors) ?? colors.surface;
  const ink = stateOf(item) ? colors.light : colors.dark;
  return (
    <View style={[styles.state, { backgroundColor: fill }]}>
      <Icon name={iconStatusName} type="material" size={20} color={readable(ink, fill)} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { fontSize: font.small, fontStyle: 'italic' },
  state: { width: 32, height: 32, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
});
