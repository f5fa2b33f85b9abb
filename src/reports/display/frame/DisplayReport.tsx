import type { ReactNode } from 'react';
import type { Checks } from '@/core/checks/checks';
import type { Navigation } from '@/core/navigation/navigation';
import { _competitorId } from '@/editions/config';
import { getDisplayResult } from '@/storage/display/entries';
import { getDisplayProduct } from '@/storage/display/products';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { everyBrand } from '@/storage/queries/brands';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { type ReportPlan, useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { has } from '../../kit/rules/rows';
import type { DisplayFacts } from './checks';

interface Props extends Pick<ReportPlan<DisplayFacts>, 'closedBy'> {
  navigation: Navigation;
  checks: Checks<DisplayFacts>;
  /** Checks and sends all brands. Default: only the own one. */
  hasAllBrands?: boolean;
  /** Leaves out entries of categories in which no product has to be reported. */
  onlyReported?: boolean;
  /** The products that the server names for the store, if any. Null until they are known. */
  ofStore?: unknown;
  /** A sent report stays open, to be sent again. */
  again?: boolean;
  /** Returns what is sent. Default: the rows with a quantity. */
  dataOf?: (facts: DisplayFacts) => object[] | Promise<object[]>;
  /** The photos have a tab of their own. */
  hasPhotoPage?: boolean;
  children: (report: VisitReport) => ReactNode;
}

const withQuantity = ({ rows }: DisplayFacts): object[] => rows.filter(({ quanity }) => has(quanity));

/** A report on the displayed products of a visit: its page, its checks and its send. */
export function DisplayReport({ navigation, closedBy, checks, dataOf = withQuantity, ...page }: Props) {
  const brandId = page.hasAllBrands ? everyBrand : _competitorId;
  const report = useVisitReport<DisplayFacts>({
    closedBy,
    ...(page.again && { isSent: false }),
    read: async ({ visit }) => ({
      rows: await getDisplayResult(visit, brandId, page.onlyReported),
      products: await getDisplayProduct(visit, brandId, page.ofStore),
      photos: await getAllPhotos(visit.reportId, visit.shopId, visit.workDate),
      visit,
    }),
    checks,
    send: async (facts, { visit }) => UploadController.DataDisplay(await dataOf(facts), visit),
  });
  const entries = page.children(report);
  return (
    <ReportPage navigation={navigation} report={report} isLoading={page.ofStore === null}>
      {page.hasPhotoPage ? (
        <EntriesAndPhotos navigation={navigation} isClosed={report.isClosed}>
          {entries}
        </EntriesAndPhotos>
      ) : (
        entries
      )}
    </ReportPage>
  );
}
