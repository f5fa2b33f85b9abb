import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { confirm } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { ActionMenu, type MenuAction } from '../groupedRows/ActionMenu';
import { GroupedRows, type InView } from '../groupedRows/GroupedRows';
import type { GroupKeys } from '../groupedRows/grouping';
import { GroupCheckBox } from './GroupCheckBox';
import { isOut, type OOSReportRow } from './rows';

interface Props {
  rows: readonly OOSReportRow[];
  keys: GroupKeys;
  edit: (change: (rows: OOSReportRow[]) => OOSReportRow[]) => void;
}

const searchIn = [
  'ProductName',
  'ProductCode',
  'CategoryName',
  'CategoryCode',
  'CompetitorName',
  'SubCategoryCode',
  'SubCategoryName',
];

/** The products of the out-of-stock report, each to be answered. */
export function ScreenProductOOS({ rows, keys, edit }: Props) {
  const [onlyOut, setOnlyOut] = useState(false);
  const answer = (changed: OOSReportRow) =>
    edit((all) => all.map((row) => (row.ProductId === changed.ProductId ? changed : row)));
  const answerAll = (OOS: 0 | null, isMeant = (_: OOSReportRow) => true) =>
    edit((all) => all.map((row) => (isMeant(row) ? { ...row, OOS } : row)));

  const clearing = async (title: string, question: string, isMeant?: (row: OOSReportRow) => boolean) => {
    const isSure = await confirm(title, question, 'Xác nhận', 'Hủy');
    if (isSure) answerAll(null, isMeant);
    return isSure;
  };
  const actionsOf = ({ group, tab }: InView): MenuAction[] => {
    const inView = `${tab.name} - ${group.name}`;
    return [
      {
        typeAction: 'CHECKALL',
        title: 'Chọn tất cả còn hàng',
        iconName: 'checkmark-outline',
        onPress: () => answerAll(0),
      },
      {
        typeAction: 'SORT',
        title: outTitle,
        iconName: 'funnel-outline',
        onPress: () => setOnlyOut(true),
      },
      {
        typeAction: 'DELETE',
        title: `Xóa dữ liệu ngành hàng ${inView}`,
        iconName: 'trash-bin-outline',
        onPress: (title) =>
          clearing(
            title,
            `Dữ liệu ngành hàng ${inView} sẽ được làm mới sau khi bạn "Xác nhận", Bạn có muốn xóa dữ liệu không ?`,
            (row) => row[keys.keyGroup] === group.id && row[keys.keyTab] === tab.id,
          ),
      },
      {
        typeAction: 'RESET_DATA',
        title: 'Xóa tất cả dữ liệu',
        iconName: 'sync-outline',
        onPress: (title) =>
          clearing(title, 'Dữ liệu sẽ được làm mới sau khi bạn "Xác nhận", Bạn có muốn xóa tất cả dữ liệu không ?'),
      },
    ];
  };
  return (
    <GroupedRows
      rows={rows}
      keys={keys}
      placeholder="Tìm kiếm sản phẩm"
      searchIn={searchIn}
      filter={onlyOut ? isOut : undefined}
      onChoose={(next) => edit(() => next)}
      renderHead={({ Note }) => <AppText style={styles.note}>{Note ? `Ghi chú: ${Note}` : ''}</AppText>}
      renderRow={(row, index) => <Product row={row} index={index} onAnswer={answer} />}
      renderMenu={(inView) => (
        <ActionMenu
          actions={actionsOf(inView)}
          mode={onlyOut ? { title: outTitle, end: () => setOnlyOut(false) } : undefined}
        />
      )}
    />
  );
}

const outTitle = 'Sản phẩm hết hàng';

interface ProductProps {
  row: OOSReportRow;
  index: number;
  onAnswer: (row: OOSReportRow) => void;
}

function Product({ row, index, onAnswer }: ProductProps) {
  const { light, surface, greylight } = useColors();
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <View style={{ flex: 1 }}>
        <AppText style={styles.name}>{`${index + 1}. ${row.ProductName ?? ''}`}</AppText>
        <AppText style={[styles.code, { color: greylight }]}>{`Code: ${row.ProductCode ?? ''}`}</AppText>
      </View>
      <GroupCheckBox item={row} keyValue="OOS" onChange={onAnswer} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: space.l, fontSize: font.small },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  name: { fontWeight: '600' },
  code: { fontSize: font.small },
});
