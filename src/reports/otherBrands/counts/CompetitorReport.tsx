import type { ScreenProps } from '@/core/navigation/navigation';
import { plainAlert } from '@/core/overlay/dialogs';
import { ReportPage } from '../../kit/frame/ReportPage';
import { BrandCounts } from './BrandCounts';
import { byBrand } from './forms';
import { useBrandCounts } from './useBrandCounts';

const sent = { iconRight: 'cloud-upload-alt', rightFunc: () => plainAlert('Báo cáo này đã hoàn thành.') };

/** One number for each of the other brands. */
export function CompetitorReport({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const { report, isLoading, ...counts } = useBrandCounts(byBrand);
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      button={report.isSent ? sent : undefined}
      isLoading={isLoading}
    >
      <BrandCounts {...byBrand} {...counts} />
    </ReportPage>
  );
}
