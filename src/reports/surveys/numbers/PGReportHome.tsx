import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { isOn, recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageAction, MessageAction2 } from '@/core/overlay/dialogs';
import { statusOf } from '@/core/request/reply';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { asNotice } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { NumberRows } from './NumberRows';
import { checks, type Facts, type NumberRow, type NumberSettings, withAction } from './rows';

const losing =
  'Bạn chưa gửi dữ liệu lên, Bạn có muốn tiếp tục tải lại báo cáo không ? (Sau khi tải lại dữ liệu bạn đã chỉnh sửa sẽ mất đi)';
const leaving = 'Chưa gửi dữ liệu đã chỉnh sửa lên hệ thống, bạn có muốn gửi dữ liệu lên trước khi thoát báo cáo?';

/**
 * Numbers that are only saved on the server. They can be sent any number of times, and the user is warned before unsent
 * entries are lost.
 */
export function PGReportHome({ navigation }: ScreenProps) {
  const { rows, served, error, isChanged, edit, load, reload, send } = useRawReport<NumberRow>({
    realtime: true,
    again: true,
    told: asNotice,
  });
  const settings = recordIn<NumberSettings>(served?.config) ?? {};
  const isAccepted = useRef(false);
  const report = useVisitReport<Facts>({
    isSent: rows && false,
    closedBy: [],
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: rows ?? [],
      photos: await getAllPhotos(reportId, shopId, workDate),
      settings,
    }),
    checks,
    send: async () => {
      const reply = await send((all: NumberRow[]) => withAction(all, settings.group1 ?? 'g1', served?.typeAction));
      isAccepted.current = statusOf(reply) === 200;
    },
  });

  usePreventRemove(isChanged, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    const sendAndLeave = async () => {
      isAccepted.current = false;
      await report.submit();
      if (isAccepted.current) leave();
    };
    MessageAction2(leaving, () => void sendAndLeave(), leave);
  });

  const enter = ({ id }: NumberRow, inputValue: number | null) =>
    edit((all) => all.map((row) => (row.id === id ? { ...row, inputValue } : row)));
  const showPhotos = () =>
    navigation.navigate('photogroup', {
      // The report can be sent again, so new photos can be taken.
      Status: report.isOpen ? 0 : 1,
      hideIcon: true,
      dataImageList: settings.ImageByList ?? [],
    });
  const tools: MenuAction[] = [
    {
      typeAction: 'RELOAD',
      title: 'Tải lại',
      iconName: 'refresh',
      onPress: () => (isChanged ? MessageAction(losing, () => void reload()) : void reload()),
    },
    { typeAction: 'PHOTO', title: 'Chụp hình', iconName: 'camera', onPress: showPhotos },
  ];
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows} onRetry={error ? load : undefined}>
      <NumberRows rows={rows ?? []} settings={settings} isOpen={report.isOpen} onChange={enter} />
      <ActionMenu actions={tools.slice(0, isOn(settings.isUseTakePhoto) ? 2 : 1)} />
    </ReportPage>
  );
}
