import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { HeaderAction } from '@/photos/buttons/HeaderAction';
import { font, space } from '@/Themes/tokens';
import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { emptyTab } from '../../kit/groupedRows/emptying';
import { GroupedRows, type InView } from '../../kit/groupedRows/GroupedRows';
import { fittingNow, type GroupKeys, keysOf, productFields } from '../../kit/groupedRows/grouping';
import { showFormNote } from '../../kit/notes/FormNote';
import { type Choice, type ChosenField, chooseItem } from './ChooseItem';
import { DisplayProduct } from './DisplayProduct';
import { type DisplayReportRow, isNotShown, isShown } from './rows';

/** The settings of the report. */
export interface SharedDisplaySettings extends GroupKeys {
  /** The places where a product may be, and the reasons why it is not displayed. */
  JsonPosition: unknown;
  JsonReason: unknown;
}

type Change = (change: (rows: DisplayReportRow[]) => DisplayReportRow[]) => void;

interface Props {
  rows: readonly DisplayReportRow[];
  settings: Partial<SharedDisplaySettings>;
  isOpen: boolean;
  edit: Change;
  /** Changes what the screen shows. That is saved only with the next entry. */
  put: Change;
  /** Whether the user is being asked about a count. */
  isAsking: RefObject<boolean>;
}

/** The modes of the list: two filters, and photo buttons instead of the entries. */
const modes = {
  SORT_NONE: { title: 'Sản phẩm không trưng bày', iconName: 'funnel-outline', filter: isNotShown },
  SORT: { title: 'Sản phẩm có trưng bày', iconName: 'funnel-outline', filter: isShown },
  CAMERA: { title: 'Chụp hình sản phẩm', iconName: 'camera-outline', filter: undefined },
};
type Mode = keyof typeof modes;

const choices = { DisplayArea: 'JsonPosition', NoteProduct: 'JsonReason' } as const;

/** The products of the shared display report. */
export function ScreenProductDisplay({ rows, settings, isOpen, edit, put, isAsking }: Props) {
  const keys = keysOf(settings);
  const [mode, setMode] = useState<{ name: Mode; filter?: (row: DisplayReportRow) => boolean }>();
  const change = ({ ProductId }: DisplayReportRow, values: Partial<DisplayReportRow>) =>
    edit((all) => all.map((row) => (row.ProductId === ProductId ? { ...row, ...values } : row)));

  const choose = async (row: DisplayReportRow, field: ChosenField) => {
    const dataItem = listIn<Choice>(settings[choices[field]]) ?? [];
    const chosen = await chooseItem({ item: row, keyValue: field, dataItem });
    if (chosen !== undefined) change(row, { [field]: chosen });
  };

  /** The product whose count was typed last. A user who leaves a field without typing is not asked. */
  const typed = useRef<number>(undefined);
  const enter: typeof change = (row, values) => {
    if ('Display' in values) typed.current = row.ProductId;
    change(row, values);
  };
  const confirmCount = async (row: DisplayReportRow) => {
    if (typed.current !== row.ProductId) return;
    typed.current = undefined;
    if (!(Number(row.Display) > 1)) return;
    const question = 'Số lượng trưng bày lớn hơn 1, bạn có muốn tiếp tục lưu?';
    isAsking.current = true;
    if (await confirm('Thông báo', question, 'Có', 'Không')) await choose(row, 'DisplayArea');
    else change(row, { Display: null, NoteProduct: null, DisplayArea: null });
    isAsking.current = false;
  };

  const modeAction = (name: Mode): MenuAction => {
    const { filter, ...looks } = modes[name];
    const begin = () => setMode({ name, filter: filter && fittingNow(rows, 'ProductId', filter) });
    return { typeAction: name, ...looks, onPress: begin };
  };
  const actionsOf = (inView: InView) => [
    modeAction('SORT_NONE'),
    modeAction('SORT'),
    ...(isOpen
      ? [
          emptyTab(inView, keys, (isMeant) =>
            edit((all) =>
              all.map((row) => (isMeant(row) ? { ...row, Price: null, Display: null, DisplayArea: null } : row)),
            ),
          ),
          modeAction('CAMERA'),
        ]
      : []),
  ];
  const renderHead = (first: DisplayReportRow, { group, tab }: InView) => (
    <View style={styles.head}>
      {isOpen && (
        <View style={styles.band}>
          <AppText style={styles.category}>{tab.name}</AppText>
          <HeaderAction
            isNote
            item={first}
            keyGroup={group.name}
            keyValue={String(tab.id)}
            keyName={tab.name}
            handlerNote={() => showFormNote({ text: first.Note, onChange: (Note) => change(first, { Note }) })}
          />
        </View>
      )}
      {!!first.Note && <AppText style={styles.note}>{`Ghi chú: ${first.Note}`}</AppText>}
    </View>
  );
  return (
    <GroupedRows
      rows={rows}
      keys={keys}
      id="ProductId"
      placeholder="Tìm kiếm sản phẩm"
      searchIn={productFields}
      choice={{ keeps: true }}
      filter={mode?.filter}
      countsEmpty
      onChoose={put}
      renderHead={renderHead}
      renderRow={(row, index) => (
        <DisplayProduct
          row={row}
          index={index}
          isOpen={isOpen}
          onChange={enter}
          onCounted={(left) => void confirmCount(left)}
          onChoose={(one, field) => void choose(one, field)}
          photos={
            mode?.name === 'CAMERA' && (
              <HeaderAction
                item={row}
                keyGroup={String(row[keys.keyGroupName])}
                keyValue={row.ProductId}
                keyName={row.ProductCode}
                isOpen={isOpen}
              />
            )
          }
        />
      )}
      renderMenu={(inView) => (
        <ActionMenu
          actions={actionsOf(inView)}
          mode={mode && { title: modes[mode.name].title, end: () => setMode(undefined) }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: space.l },
  band: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.s },
  category: { flex: 1, fontWeight: '700' },
  note: { fontSize: font.small, paddingVertical: space.xs },
});
