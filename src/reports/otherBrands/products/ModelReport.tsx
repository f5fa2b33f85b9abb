import type { ReactNode } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { photoSettings } from '@/photos/report/groups';
import { getCompetitorResult } from '@/storage/otherBrands/rows';
import { uploadDataCompetitorReport } from '@/storage/otherBrands/sends';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { ReportPage } from '../../kit/frame/ReportPage';
import { type ReportPlan, useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { has } from '../../kit/rules/rows';
import { checksOf, type ModelFacts, type ModelRules } from './checks';
import { asProduct } from './useModels';

interface Props extends Pick<ReportPlan<ModelFacts>, 'closedBy'> {
  navigation: Navigation;
  rules: ModelRules;
  /** The photos have a page beside the entries. */
  hasPhotoPage?: true;
  children: (report: VisitReport) => ReactNode;
}

/** The page of a report on the models of other brands, which also checks and sends it. */
export function ModelReport({ navigation, closedBy, rules, hasPhotoPage, children }: Props) {
  const settings = photoSettings(useAppState((state) => state.kpiinfo));
  const report = useVisitReport<ModelFacts>({
    closedBy,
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
      ),
  });
  return (
    <ReportPage navigation={navigation} report={report} title={report.menu.menuNameVN || 'Báo cáo trưng bày'}>
      {hasPhotoPage ? (
        <EntriesAndPhotos navigation={navigation} isClosed={report.isClosed}>
          {children(report)}
        </EntriesAndPhotos>
      ) : (
        children(report)
      )}
    </ReportPage>
  );
}
