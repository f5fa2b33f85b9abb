import type { ReactNode } from 'react';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom, type HeaderProps } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { Navigation } from '@/core/navigation/navigation';
import { sendButton } from './status';
import type { VisitReport } from './useVisitReport';

interface Props {
  navigation: Navigation;
  report: VisitReport;
  /** Defaults to the name of the menu item. */
  title?: string | null;
  subTitle?: string;
  /** Replaces the back button. */
  left?: Pick<HeaderProps, 'iconLeft' | 'leftFunc'>;
  /** Replaces the send button. */
  button?: Pick<HeaderProps, 'iconRight' | 'rightFunc'>;
  /** What a press on the title does. */
  middle?: Pick<HeaderProps, 'iconMiddle' | 'middleFunc'>;
  isLoading?: boolean;
  /** Set when the rows could not be loaded. The page then offers a retry, and no send button. */
  onRetry?: () => unknown;
  children: ReactNode;
}

/** The page of a report: a header with the send button, and the content once it has loaded. */
export function ReportPage({
  navigation,
  report,
  title,
  subTitle,
  left,
  button,
  middle,
  isLoading = false,
  onRetry,
  children,
}: Props) {
  const waits = isLoading || (report.isLoading && !onRetry);
  const isThere = !waits && !onRetry;
  return (
    <Page>
      <HeaderCustom
        title={title ?? report.menu.menuNameVN}
        subTitle={subTitle}
        leftFunc={() => navigation.goBack()}
        busy={report.busy}
        {...left}
        {...(isThere && (button ?? sendButton(report, () => void report.submit())))}
        {...(isThere && middle)}
      />
      {waits && <LoadingView isLoading title="Đang tải dữ liệu..." />}
      {!waits && onRetry && <EmptyState text="Chưa tải được báo cáo" onRetry={onRetry} />}
      {isThere && <FaultPlace value={report.fault}>{children}</FaultPlace>}
    </Page>
  );
}
