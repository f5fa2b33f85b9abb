import type { ReactNode } from 'react';
import type { Checks } from '@/core/checks/checks';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getDisplayResult, isDisplaySent, reopenDisplay } from '@/storage/display/entries';
import { everyBrand, getDisplayProduct } from '@/storage/display/products';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { UploadController } from '@/storage/send/UploadController';
import { ReportPage } from '../../kit/frame/ReportPage';
import { type ReportPlan, useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { has } from '../../kit/rules/rows';
import type { DisplayFacts } from './checks';

interface Props extends Pick<ReportPlan<DisplayFacts>, 'closedBy'> {
  navigation: Navigation;
  checks: Checks<DisplayFacts>;
  /** It asks for the products of every brand. */
  hasAllBrands?: boolean;
  /** What names the products of the store; null until it is known. */
  ofStore?: unknown;
  /** A sent report stays open, to be sent again. */
  again?: boolean;
  /** What travels: the rows with a quantity unless given. */
  dataOf?: (facts: DisplayFacts) => object[];
  /** The photos have a page beside the entries. */
  hasPhotoPage?: boolean;
  /** Gets 1 when the report is sent or of another day, and 0 while it is open. */
  children: (Status: 0 | 1, report: VisitReport) => ReactNode;
}

const withQuantity = ({ rows }: DisplayFacts): object[] => rows.filter(({ quanity }) => has(quanity));

/** A report on the displayed products of a visit, with its way out. */
export function DisplayReport({ navigation, closedBy, checks, dataOf = withQuantity, ...page }: Props) {
  const visit = useAppState((state) => state.workinfo);
  const { data: isSent, reload } = useLoaded(async () => (await isDisplaySent(visit)) && !page.again);
  const report = useVisitReport<DisplayFacts>({
    closedBy,
    isSent,
    reopen: ({ visit }) => reopenDisplay(visit).then(reload),
    read: async ({ visit }) => ({
      rows: await getDisplayResult(visit),
      products: await getDisplayProduct(visit, page.hasAllBrands ? everyBrand : undefined, page.ofStore),
      photos: await getAllPhotos(visit.reportId, visit.shopId, visit.workDate),
      visit,
    }),
    checks,
    send: (facts, { visit }) => UploadController.DataDisplay(dataOf(facts), visit, reload),
  });
  const Status = report.isClosed ? 1 : 0;
  const entries = page.children(Status, report);
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isSent === undefined || page.ofStore === null}>
      {page.hasPhotoPage ? (
        <EntriesAndPhotos navigation={navigation} Status={Status}>
          {entries}
        </EntriesAndPhotos>
      ) : (
        entries
      )}
    </ReportPage>
  );
}
