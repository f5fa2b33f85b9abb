/*
 * Shows the decorations and the shelves of a store in two tabs, lets their entries be opened and
 * removed, and sends the items that have any. useDecor holds the data and the actions on it, while
 * useVisitReport runs the checks and the sending, reading the rows through the read function given
 * to it. The busy state of the report goes back down to the items, which lock their buttons
 * meanwhile.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { type Checks, online } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { commonUpload } from '@/storage/send/sendReport';
import { font, space } from '@/Themes/tokens';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { clearing } from '../../kit/productForm/clearing';
import { showTools } from '../../kit/productForm/ToolsSheet';
import { someRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import { type DecorItem, filledItems, headingsOf } from './entries';
import { ItemDecorForm } from './ItemDecorForm';
import { useDecor } from './useDecor';

/**
 * The keys are also the field names of Decor: a tab finds its items and its count through
 * decor[key], so they must be renamed together.
 */
const lists = [
  { key: 'listDC', title: 'Decor' },
  { key: 'listQK', title: 'Quầy kệ' },
] as const;

/**
 * First there must be something to send, then a connection, and the question to the user comes
 * last. The predicate accepts any row, because read has already left out items without entries.
 */
const checks: Checks<{ rows: DecorItem[] }> = [
  someRow(() => true, { text: 'Bạn chưa nhập bất kì kích thước quầy kệ hay decor nào!!', title: 'Thông báo' }),
  online('toast', 'Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.', 'Thông báo'),
  sureToSend,
];
/**
 * Keeps the common way of uploading but tells the outcome in toasts at the top, with titles of its
 * own.
 */
const way = {
  ...commonUpload,
  told: {
    accepted: (text: string) => ToastSuccess(text, 'Đã gửi', 'top'),
    refused: (text: string) => ToastError(text, 'Lỗi gửi', 'top'),
  },
};

/** The sizes of the shelves and decorations of a store, with photos. More may be entered and sent after a send. */
export function DecorForm({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { decor, hasFailed, load, send, ...actions } = useDecor({ ...visit, reportId });
  const [index, setIndex] = useState(0);
  // isSent is fixed at false, so an earlier send does not close the form; the lock is the one
  // thing named that does.
  const report = useVisitReport({
    isSent: false,
    closedBy: ['lock'],
    // Before the data is loaded there are no rows, so the first check has nothing to accept. An
    // item whose entries have all been sent is still a row, since filledItems looks at the number
    // of entries and not at whether they are sent.
    read: () => ({ rows: decor ? filledItems(decor) : [] }),
    checks,
    send: () => send(way),
  });
  // Both tools throw away what was entered, so each asks first.
  const openTools = () =>
    showTools([
      clearing({
        title: 'Xoá tất cả dữ liệu đã nhập',
        ask: ['Xác nhận', 'Bạn có muốn xoá tất cả dữ liệu đã nhập không ?', 'Đồng ý', 'Huỷ'],
        clear: actions.clear,
      }),
      {
        icon: 'redo',
        title: 'Tải lại dữ liệu Decor',
        onPress: async () => {
          const text = 'Sau khi tải lại sẽ mất hết dữ liệu đã nhập, bạn có muốn tiếp tục?';
          // Declining returns false and leaves the data alone; after a yes, renew is awaited
          // before the tool ends.
          if (!(await confirm('Xác nhận', text, 'Đồng ý', 'Huỷ'))) return false;
          await actions.renew();
        },
      },
    ]);
  // The tools are offered only while the report is open and not locked. A failed load ends the
  // loading state and offers a retry instead.
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuNameVN || 'Báo cáo decor'}
      middle={report.isLocked || !report.isOpen ? undefined : { iconMiddle: 'tools', middleFunc: openTools }}
      isLoading={!decor && !hasFailed}
      onRetry={hasFailed ? load : undefined}
    >
      <Tabs
        tabs={lists.map((list) => ({ ...list, count: decor?.[list.key].length }))}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) => {
          const items = decor?.[key] ?? [];
          // A heading depends on the item before, so the rows must stay in the order of items. The
          // first row has none before it and starts its group. Decorations of group 2 with the
          // categories 9 and 10 show the group once and then only the new category. The rows also
          // depend on report.busy, which is why it is passed as extraData.
          return (
            <GroupedList
              rows={items}
              extraData={report.busy}
              footer={<View style={styles.end} />}
              renderRow={(item, index) => (
                <>
                  <Headings texts={headingsOf(item, items[index - 1])} />
                  <ItemDecorForm
                    item={item}
                    // An entry that is still open when the report is sent could not be saved.
                    isFree={!report.busy}
                    onOpen={(entry) => actions.open(item, entry)}
                    onRemove={(entry) => actions.remove(item, entry)}
                  />
                </>
              )}
            />
          );
        }}
      />
    </ReportPage>
  );
}

/**
 * Which text is the outer one depends on the type: for decorations it is the group, for shelves
 * the category. An empty or false text draws nothing.
 */
function Headings({ texts: [outer, inner] }: { texts: ReturnType<typeof headingsOf> }) {
  const { accent, surface, greylight } = useColors();
  return (
    <>
      {!!outer && (
        <AppText role="heading" style={[styles.heading, { color: accent, backgroundColor: surface }]}>
          {outer}
        </AppText>
      )}
      {!!inner && (
        <AppText role="heading" style={[styles.heading, { color: greylight }]}>
          {inner}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
  end: { height: 180 },
});
