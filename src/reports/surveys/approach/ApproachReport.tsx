/*
 * Shows the lines of a configured list as number inputs and sends them as a report of the visit.
 * The lines live in a draft that `useDraftReport` keeps; typing, clearing and renewing all change
 * them through `edit`. `useVisitReport` gets the same lines for the checks, and its `isOpen`
 * decides whether the rows can be changed and the menu is shown.
 */
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { someIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { CountRow } from '@/inputs/CountRow';
import { draftOfDay, useDraftReport } from '@/storage/drafts/useDraftReport';
import { commonUpload } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { lastQuestion } from '../../kit/rules/usual';
import { type ApproachLine, isComplete, isRequired, newLines, withEntries } from './lines';

/**
 * The order matters: missing numbers are looked for before the user gets the last question.
 */
const checks = [isComplete, ...lastQuestion];
const way = {
  ...commonUpload,
  told: {
    accepted: (text: string) => ToastSuccess('Đã gửi', text, 'top'),
    refused: (text: string) => ToastError('Lỗi gửi', text, 'top'),
  },
};

/** How many customers were approached, in the numbers of a configured list. */
export function ApproachReport({ navigation }: ScreenProps) {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const visit = useAppState((state) => state.workinfo);
  const {
    content: lines,
    edit,
    send,
  } = useDraftReport<ApproachLine[]>({
    visit: { ...visit, reportId },
    name: draftOfDay(visit, 'APPROACH'),
    read: someIn,
    first: newLines,
    // The lock is saved in the lines themselves, so a sent report is still known as sent when its
    // draft is read again.
    sent: (all) => all.map((line) => ({ ...line, isLock: true })),
  });
  // Only `true` in the first line counts as sent; a number in `isLock` does not. An empty list has
  // no first line and so counts as unsent.
  const report = useVisitReport({
    isSent: lines && lines[0]?.isLock === true,
    closedBy: [],
    read: () => ({ rows: lines ?? [] }),
    checks,
    send: () => send(way),
  });

  // `isMeant` picks the lines to change: the one with the row's id when a number is typed, all of
  // them when the list is cleared.
  const enter = (numberValue: number | null, isMeant: (line: ApproachLine) => boolean) =>
    edit((all) => all.map((line) => (isMeant(line) ? { ...line, numberValue } : line)));
  const clear = async () => {
    const isSure = await confirm('Chú ý', 'Bạn có chắc chắn muốn xóa hết dữ liệu đã nhập ?', 'Ok', 'Huỷ');
    // Clearing enters 0, not null. A required line then no longer lacks a number, but if its
    // `ref_Id` is positive it is still refused, because 0 is below the minimum of 1.
    if (isSure) enter(0, () => true);
  };
  // The new list is awaited before `edit`, so the numbers come from the lines that `edit` hands
  // over and not from those of an older render. A line that is new starts with null, and one that
  // has left the list goes together with its number.
  const renew = async () => {
    const fresh = await newLines();
    edit((all) => withEntries(fresh, all));
  };
  const tools: MenuAction[] = [
    { typeAction: 'DELETE', title: 'Xóa tất cả dữ liệu', iconName: 'trash-outline', onPress: clear },
    { typeAction: 'RESET_DATA', title: 'Cập nhật dữ liệu', iconName: 'sync-outline', onPress: renew },
  ];
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!lines}>
      <GroupedList
        rows={lines ?? []}
        id="id"
        extraData={report.isOpen}
        footer={<View style={styles.end} />}
        renderRow={(line, index) => (
          <CountRow
            label={line.name}
            name="numberValue"
            isRequired={isRequired(line)}
            value={line.numberValue}
            index={index}
            total={lines?.length ?? 0}
            isOpen={report.isOpen}
            onChange={(value) => enter(value, ({ id }) => id === line.id)}
          />
        )}
      />
      {report.isOpen && <ActionMenu actions={tools} />}
    </ReportPage>
  );
}

// Lets the user scroll the last rows out from under the menu.
const styles = StyleSheet.create({ end: { height: 180 } });
