import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { ConfigTableData, KPIItem, ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { font, space, touch } from '@/Themes/tokens';
import { foldSubGroup, isTogether, itemsOf, noteSubGroup, subGroupsOf, sumOf, takesNote, tickAlone } from './checklist';
import { ItemRow } from './ItemRow';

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

/** A group of a checklist: its sub-groups fold open, unless there is only one. */
export function ViewListKPIV2({ group, isByStore, hasNotes, configTableData, isOpen, onEnter, onFold }: Props) {
  const { success } = useColors();
  const items = itemsOf(group).map((item, place) => ({ ...item, place }));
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
              <SubGroupHead
                row={row}
                sum={isByStore ? undefined : sumOf(own)}
                onPress={() => onFold((known) => foldSubGroup(known, row))}
              />
            )}
            {(!hasHeadings || isOn(row.isShowDetail)) && (
              <>
                {hasNotes && (
                  <FormGroup
                    title="Ghi chú"
                    placeholder="Nhập ghi chú"
                    value={row.note ?? ''}
                    editable={isOpen && takesNote(row)}
                    handleChangeForm={note}
                    onClearTextAndroid={note}
                    containerStyle={styles.note}
                  />
                )}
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

interface HeadProps {
  row: KPIItem;
  sum?: number;
  onPress: () => void;
}

function SubGroupHead({ row, sum, onPress }: HeadProps) {
  const colors = useColors();
  const isOpen = isOn(row.isShowDetail);
  return (
    <Press aria-expanded={isOpen} onPress={onPress} style={[styles.head, { backgroundColor: colors.surface }]}>
      <View style={styles.texts}>
        <AppText style={styles.title}>{row.SubGroupName}</AppText>
        {!!row.Decription && (
          <AppText style={[styles.description, { color: colors.greylight }]}>{row.Decription}</AppText>
        )}
      </View>
      {sum !== undefined && <AppText style={styles.title}>{`(${sum})`}</AppText>}
      <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} />
    </Press>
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
  head: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    marginBottom: 1,
  },
  texts: { flex: 1, gap: 2 },
  description: { fontSize: font.small },
  note: { margin: space.s },
});
