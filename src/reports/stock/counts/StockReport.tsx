import type { ComponentType } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import type { Checks } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { _competitorId } from '@/editions/config';
import { everyBrand } from '@/storage/queries/brands';
import { UploadController } from '@/storage/send/UploadController';
import { getStockoutResult, type StockOfVisit } from '@/storage/stock/entries';
import { ReportPage } from '../../kit/frame/ReportPage';
import { type ReportPlan, useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { checksOfCarried, checksOfCounts, type StockFacts } from './checks';
import { ReportNote } from './ReportNote';
import { CountForm, InputStockItem, type StockFormProps } from './StockForm';
import { useStockRows } from './useStockRows';

/** What differs between the stock reports of a visit. */
interface Kind extends Pick<ReportPlan<StockFacts>, 'closedBy'> {
  brandId: number;
  checks: Checks<StockFacts>;
  Form: ComponentType<StockFormProps<StockOfVisit>>;
}

const counts: Kind = {
  brandId: _competitorId,
  closedBy: ['otherDay', 'lock'],
  checks: checksOfCounts,
  Form: CountForm,
};
const carried: Kind = { brandId: everyBrand, checks: checksOfCarried, Form: InputStockItem };

/** How much of the own brand's products a store has. */
export const StockReport = (props: ScreenProps) => <StockOfStore {...props} kind={counts} />;

/** Which products of each brand a store carries, and its stock of the own brand. */
export const VelmarInventoryReport = (props: ScreenProps) => <StockOfStore {...props} kind={carried} />;

function StockOfStore({ navigation, kind }: ScreenProps & { kind: Kind }) {
  const report = useVisitReport<StockFacts>({
    closedBy: kind.closedBy,
    read: async ({ visit }) => ({ rows: await getStockoutResult(visit) }),
    checks: kind.checks,
    send: ({ rows }, { visit }) => UploadController.DataStock(rows, visit),
  });
  return (
    <ReportPage navigation={navigation} report={report}>
      <Entries kind={kind} report={report} />
    </ReportPage>
  );
}

function Entries({ kind: { brandId, Form }, report }: { kind: Kind; report: VisitReport }) {
  const { rows, isFree, writeNote, clear, form } = useStockRows(report, brandId);
  if (!rows) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <Form
      rows={rows}
      form={form}
      isClosed={report.isClosed}
      clear={clear}
      top={<ReportNote text={rows[0]?.displayComment} isOpen={isFree} onChange={writeNote} />}
    />
  );
}
