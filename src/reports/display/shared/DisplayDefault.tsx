import { useRef } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { statusOf } from '@/core/request/reply';
import { useAppState } from '@/core/state/store';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { atTop } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { checks, type DisplayReportRow, type Facts } from './rows';
import { ScreenProductDisplay, type SharedDisplaySettings } from './ScreenProductDisplay';
import { useEditSession } from './useEditSession';

/** What a store displays. Only one of its employees can edit the report at a time; the others can view it. */
export function DisplayDefault({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const session = useEditSession(navigation);
  if (session.isReady) return <DisplayReport key={session.turn} navigation={navigation} session={session} />;
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={!session.isSettled} title="Đang tải dữ liệu..." />
      {session.isSettled && session.retry && <EmptyState text="Chưa tải được báo cáo" onRetry={session.retry} />}
    </Page>
  );
}

interface Props extends Pick<ScreenProps, 'navigation'> {
  session: ReturnType<typeof useEditSession>;
}

function DisplayReport({ navigation, session }: Props) {
  const { isEdit, ask, end } = session;
  const settings = recordIn<SharedDisplaySettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const { rows, error, edit, put, load, send } = useRawReport<DisplayReportRow>({
    typeReport: 'PRODUCT',
    // A viewer sees what the server has now. An editor goes on with the rows on the phone.
    fresh: !isEdit,
    again: true,
    told: atTop,
  });
  // Pressing the send button leaves the field of a count, which may open a question. The user has to answer it first.
  const isAsking = useRef(false);
  const report = useVisitReport<Facts>({
    isSent: rows && false,
    closedBy: [],
    read: () => ({ rows: rows ?? [] }),
    checks: [() => isAsking.current && {}, ...checks],
    send: async () => {
      // Not awaited: the report that opens after the session must not count as still being sent.
      if (statusOf(await send()) === 200) void end();
    },
  });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      subTitle={isEdit ? 'Chế độ chỉnh sửa' : 'Chế độ chỉ xem'}
      button={isEdit ? undefined : { iconRight: 'pen', rightFunc: ask }}
      isLoading={!rows}
      onRetry={error ? load : undefined}
    >
      <LoadingView isLoading={session.isBeginning} />
      <ScreenProductDisplay
        rows={rows ?? []}
        settings={settings}
        isOpen={isEdit && report.isOpen}
        edit={edit}
        put={put}
        isAsking={isAsking}
      />
    </ReportPage>
  );
}
