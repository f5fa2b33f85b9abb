import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { radius, space } from '@/Themes/tokens';
import { type DisplayStatusRow, groupsOf, type StatusFilter } from './statuses';

interface Props {
  data: readonly DisplayStatusRow[];
  itemFilter: StatusFilter;
  /** Called with null when the chosen state is pressed again. */
  onChange: (groupName: string | null) => void;
}

/** How many stores are in each state; a press shows only those. */
export function GroupStatus({ data, itemFilter, onChange }: Props) {
  const colors = useColors();
  return (
    <View style={[styles.groups, { borderColor: colors.grey }]}>
      {groupsOf(data, itemFilter).map(({ groupName = null, colorGroup, count, share }) => {
        const isChosen = !!groupName && groupName === itemFilter.groupName;
        const color = namedColor(colorGroup, colors) ?? colors.greydark;
        const { fill, ink } = isChosen ? { fill: colors.light, ink: readable(color, colors.light) } : filled(color);
        return (
          <Press
            key={groupName}
            aria-pressed={isChosen}
            onPress={() => onChange(isChosen ? null : groupName)}
            style={[styles.group, { backgroundColor: fill, borderColor: color }]}
          >
            <AppText style={[styles.name, { color: ink }]}>{groupName}</AppText>
            <AppText style={[styles.count, { color: ink }]}>{`${count}\nCửa hàng`}</AppText>
            <AppText style={[styles.name, { color: ink }]}>{share}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.s,
    paddingBottom: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  group: {
    width: '30%',
    alignItems: 'center',
    gap: 2,
    padding: space.s,
    borderRadius: radius.s,
    borderWidth: 1,
    borderBottomWidth: 5,
  },
  name: { fontSize: 14, fontWeight: '700', textAlign: 'center' },
  count: { fontSize: 12, textAlign: 'center' },
});
