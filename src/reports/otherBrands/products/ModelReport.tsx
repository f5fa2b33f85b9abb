import type { ReactNode } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { photoSettings } from '@/photos/report/groups';
import { getCompetitorReportResult, getCompetitorResult, reopenCompetitor } from '@/storage/otherBrands/rows';
import { uploadDataCompetitorReport } from '@/storage/otherBrands/sends';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { ReportPage } from '../../kit/frame/ReportPage';
import { type ReportPlan, useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { has } from '../../kit/rules/rows';
import { checksOf, type ModelFacts, type ModelRules } from './checks';
import { asProduct } from './useModels';

interface Props extends Pick<ReportPlan<ModelFacts>, 'closedBy'> {
  navigation: Navigation;
  rules: ModelRules;
  /** The photos have a page beside the entries. */
  hasPhotoPage?: true;
  /** Gets 1 when the report is sent or of another day, and 0 while it is open. */
  children: (Status: 0 | 1) => ReactNode;
}

/** A report on the models of other brands, with its way out. */
export function ModelReport({ navigation, closedBy, rules, hasPhotoPage, children }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const settings = photoSettings(useAppState((state) => state.kpiinfo));
  const { data: isSent, reload } = useLoaded(async () => (await getCompetitorReportResult(visit))[0]?.upload === 1);
  const report = useVisitReport<ModelFacts>({
    closedBy,
    isSent,
    reopen: ({ visit }) => reopenCompetitor(visit).then(reload),
    read: async ({ visit }) => {
      const data = await getCompetitorResult(visit);
      const photos = await getAllPhotos(visit.reportId, visit.shopId, visit.workDate);
      return { data, rows: data.map(asProduct), photos };
    },
    checks: checksOf(rules, settings),
    send: ({ data }, { visit }) =>
      uploadDataCompetitorReport(
        data.filter(({ quantity }) => has(quantity)),
        visit,
        reload,
      ),
  });
  const Status = report.isClosed ? 1 : 0;
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuNameVN || 'Báo cáo trưng bày'}
      isLoading={isSent === undefined}
    >
      {hasPhotoPage ? (
        <EntriesAndPhotos navigation={navigation} Status={Status}>
          {children(Status)}
        </EntriesAndPhotos>
      ) : (
        children(Status)
      )}
    </ReportPage>
  );
}
