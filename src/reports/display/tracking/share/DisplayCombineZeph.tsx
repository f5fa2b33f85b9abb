import { TabForm } from '@/components/tabs/TabForm';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../../kit/frame/ReportPage';
import { useTrackingReport } from '../useTrackingReport';
import { checksOf, formOf, type ShareSettings } from './checks';
import { ShareForm } from './ShareForm';

/** A brand's share of what the store shows, and of what it has: two forms that are sent as one. */
export function DisplayCombineZeph({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const settings = recordIn<ShareSettings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const { DisplayShare, InstoreShare, title1 = 'Display Share', title2 = 'Instore Share' } = settings;
  const trackings = [DisplayShare, InstoreShare].join();
  const report = useTrackingReport({
    trackings,
    checks: checksOf(settings),
    send: (visit) => UploadController.DataReportShare({ ...visit, totalTrackingId: trackings }),
  });
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage}>
      <TabForm
        routes={[
          { key: 'first', title: title1, form: <ShareForm report={report} trackings={DisplayShare} /> },
          {
            key: 'second',
            title: title2,
            form: <ShareForm hasPrices report={report} trackings={InstoreShare} />,
          },
        ]}
        swipeEnabled={false}
        pageOf={formOf(settings)}
        renderScene={({ form }) => form}
      />
    </ReportPage>
  );
}
