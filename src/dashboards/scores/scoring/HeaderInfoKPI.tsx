import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { ConfigTableData } from '@/storage/dashboard/kpiRequests';
import { font, radius, space } from '@/Themes/tokens';
import { countByData } from './checklist';
import { ScoredLines } from './ScoredLines';
import type { Checklist } from './useScoring';

interface Props {
  item: Checklist;
  isByStore: boolean;
  configTableData: Partial<ConfigTableData>;
  /** The index of the visible group. */
  chosen: number;
  handleSelectItemTab: (index: number) => void;
}

/** The scored employee, the total, and a chip with the total of each group. */
export function HeaderInfoKPI({ item, isByStore, configTableData, chosen, handleSelectItemTab }: Props) {
  const colors = useColors();
  const [{ totalSummary }, ...groups] = countByData(item.groups);
  return (
    <View>
      <View style={styles.head}>
        <ScoredLines item={item} isByStore={isByStore} />
        <View style={[styles.total, { borderColor: colors.accent, backgroundColor: colors.light }]}>
          <AppText style={styles.title}>{configTableData.titlePoint || 'Tổng'}</AppText>
          <AppText style={[styles.points, { color: colors.accent }]}>{totalSummary}</AppText>
        </View>
      </View>
      <AppText style={[styles.title, styles.detail]}>{configTableData.titleDetail || 'Điểm thành phần'}</AppText>
      <ChipBar
        chips={groups.map(({ groupName, totalByGroup }, id) => ({ id, name: groupName ?? '', count: totalByGroup }))}
        chosen={[chosen]}
        onPress={({ id }) => handleSelectItemTab(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l, paddingBottom: space.s },
  total: {
    minWidth: 80,
    maxWidth: '40%',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: radius.m,
    padding: space.s,
  },
  title: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
  points: { fontSize: font.large, fontWeight: '700' },
  detail: { textAlign: 'left', paddingHorizontal: space.l },
});
