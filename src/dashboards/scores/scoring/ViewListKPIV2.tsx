import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { ConfigTableData, ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { space } from '@/Themes/tokens';
import { FoldedRow } from '../../parts/FoldedRow';
import { foldSubGroup, isTogether, itemsOf, noteSubGroup, subGroupsOf, sumOf, tickAlone } from './checklist';
import { ItemRow } from './ItemRow';
import { ScoreNote } from './ScoreNote';

type Make = (group: ScoreKPIGroup) => ScoreKPIGroup;

interface Props {
  group: ScoreKPIGroup;
  isByStore: boolean;
  hasNotes: boolean;
  configTableData: Partial<ConfigTableData>;
  isOpen: boolean;
  onEnter: (make: Make) => void;
  onFold: (make: Make) => void;
}

/**
 * A group of a checklist. Its sub-groups have headings to fold them if there are several, or if the server asks for it.
 */
export function ViewListKPIV2({ group, isByStore, hasNotes, configTableData, isOpen, onEnter, onFold }: Props) {
  const { success } = useColors();
  const items = itemsOf(group).map((item, index) => ({ ...item, place: index }));
  const rows = subGroupsOf(group);
  const hasHeadings = rows.length > 1 || isOn(configTableData.showGroupDetail);
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <View style={styles.total}>
        <AppText style={styles.title}>{configTableData.titlePoint || 'Tổng điểm'}</AppText>
        <AppText style={styles.title}>{sumOf(items)}</AppText>
      </View>
      {rows.map((row) => {
        const own = items.filter((item) => isTogether(item, row));
        const note = (text: string) => onEnter((known) => noteSubGroup(known, row, text));
        return (
          <View key={String(row.SubGroupId || 0)}>
            {hasHeadings && (
              <FoldedRow
                name={isByStore ? row.SubGroupName : phrase`${row.SubGroupName} (${sumOf(own)})`}
                texts={[row.Decription]}
                isOpen={isOn(row.isShowDetail)}
                onPress={() => onFold((known) => foldSubGroup(known, row))}
              />
            )}
            {(!hasHeadings || isOn(row.isShowDetail)) && (
              <>
                {hasNotes && <ScoreNote of={row} isOpen={isOpen} onChange={note} />}
                {own.map((item) => (
                  <ItemRow
                    key={item.place}
                    item={item}
                    mark={{ icon: 'check-circle', color: success }}
                    isOpen={isOpen}
                    onTick={() => onEnter((known) => tickAlone(known, item.place))}
                  />
                ))}
              </>
            )}
          </View>
        );
      })}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: space.xxl },
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  title: { fontWeight: '700' },
});
