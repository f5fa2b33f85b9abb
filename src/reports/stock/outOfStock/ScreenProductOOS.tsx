/*
 * Lists the products in groups, each with its answer boxes and a camera button, and adds a menu
 * for answering or emptying many at once. The rows belong to the caller: answers go through `edit`
 * and the choice of groups through `put`, both as functions from the current list to a new one.
 * Only the filter for products that are out of stock is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListRow } from '@/components/view/ListRow';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { CameraAction } from '@/photos/buttons/CameraAction';
import { font, space } from '@/Themes/tokens';
import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { emptyAll, emptyTab } from '../../kit/groupedRows/emptying';
import { GroupedRows, type InView } from '../../kit/groupedRows/GroupedRows';
import { fittingNow, type GroupKeys, productFields } from '../../kit/groupedRows/grouping';
import { GroupCheckBox } from './GroupCheckBox';
import { isOut, type OOSReportRow } from './rows';

type Change = (change: (rows: OOSReportRow[]) => OOSReportRow[]) => void;

interface Props {
  rows: readonly OOSReportRow[];
  keys: GroupKeys;
  edit: Change;
  /** Changes only what is shown, such as the chosen groups. */
  put: Change;
}

/** The products of the out-of-stock report, each to be answered. */
export function ScreenProductOOS({ rows, keys, edit, put }: Props) {
  // Undefined means that no filter is on.
  const [onlyOut, setOnlyOut] = useState<(row: OOSReportRow) => boolean>();
  // Swaps in the changed row by `ProductId` and leaves the others as the same objects.
  const answer = (changed: OOSReportRow) =>
    edit((all) => all.map((row) => (row.ProductId === changed.ProductId ? changed : row)));
  // Without `isMeant` all rows are changed. The type leaves out 1, so products can't be marked as
  // out of stock in bulk.
  const answerAll = (OOS: 0 | null, isMeant = (_: OOSReportRow) => true) =>
    edit((all) => all.map((row) => (isMeant(row) ? { ...row, OOS } : row)));

  const actionsOf = (inView: InView): MenuAction[] => [
    {
      typeAction: 'CHECKALL',
      title: 'Chọn tất cả còn hàng',
      iconName: 'checkmark-outline',
      // Covers the whole report, not just the rows in view, and overwrites earlier answers of out
      // of stock.
      onPress: () => answerAll(0),
    },
    {
      typeAction: 'SORT',
      title: outTitle,
      iconName: 'funnel-outline',
      // React calls a function that is passed to a state setter. The outer arrow makes the filter
      // itself the stored value instead of being called with the old state.
      onPress: () => setOnlyOut(() => fittingNow(rows, 'ProductId', isOut)),
    },
    emptyTab(inView, keys, (isMeant) => answerAll(null, isMeant)),
    emptyAll(() => answerAll(null)),
  ];
  return (
    <GroupedRows
      rows={rows}
      keys={keys}
      id="ProductId"
      placeholder="Tìm kiếm sản phẩm"
      searchIn={productFields}
      filter={onlyOut}
      hidesOnlyGroup
      onChoose={put}
      renderHead={({ Note }) => <AppText style={styles.note}>{Note ? `Ghi chú: ${Note}` : ''}</AppText>}
      renderRow={(row, index) => <Product row={row} index={index} group={row[keys.keyGroupName]} onAnswer={answer} />}
      renderMenu={(inView) => (
        <ActionMenu
          actions={actionsOf(inView)}
          mode={onlyOut && { title: outTitle, end: () => setOnlyOut(undefined) }}
        />
      )}
    />
  );
}

/**
 * Serves as the title of the menu action and of the mode that it starts. It may stand below the
 * component because it is read only when rendering.
 */
const outTitle = 'Sản phẩm hết hàng';

interface ProductProps {
  row: OOSReportRow;
  /**
   * Counts from 0; the list shows it plus 1.
   */
  index: number;
  /** The name of its group, which is part of the type of its photos. */
  group: unknown;
  /**
   * Gets the whole changed row, since `answer` replaces the old one with it.
   */
  onAnswer: (row: OOSReportRow) => void;
}

/**
 * Shows one product. The camera is enabled only while the row is answered as out of stock, so
 * pressing that answer a second time also disables it. Photos are keyed by group name and product
 * id.
 */
function Product({ row, index, group, onAnswer }: ProductProps) {
  const { greylight } = useColors();
  return (
    <ListRow>
      <View style={{ flex: 1 }}>
        <AppText style={styles.name}>{`${index + 1}. ${row.ProductName ?? ''}`}</AppText>
        <AppText style={[styles.code, { color: greylight }]}>{`Code: ${row.ProductCode ?? ''}`}</AppText>
        <CameraAction enable={isOut(row)} keyGroup={String(group)} keyValue={row.ProductId} keyName={row.ProductCode} />
      </View>
      <GroupCheckBox item={row} keyValue="OOS" onChange={onAnswer} />
    </ListRow>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: space.l, fontSize: font.small },
  name: { fontWeight: '600' },
  code: { fontSize: font.small },
});
