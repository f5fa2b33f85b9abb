import { type Cell, FigureTable } from '../../parts/FigureTable';
import type { RowsProps } from '../cards/card';
import { SummaryCard } from '../cards/SummaryCard';

interface SSubSummaryRow {
  /** Texts that are shown only once; the first row has them. */
  chartName?: Cell;
  label?: Cell;
  label1?: Cell;
  label2?: Cell;
  label3?: Cell;
  label4?: Cell;
  rTime?: Cell;
  /** In stock before, bought, sold, and in stock after. */
  dk?: Cell;
  si?: Cell;
  so?: Cell;
  ck?: Cell;
}

/** The changes of the stock by period. */
export function SSubSummary({ rows }: RowsProps<SSubSummaryRow>) {
  const [first] = rows;
  return (
    <SummaryCard title={first?.chartName || 'Thống kê'}>
      <FigureTable
        columns={[
          { title: first?.label, field: 'rTime' },
          { title: first?.label1, field: 'dk', color: 'yellow' },
          { title: first?.label2, field: 'si', color: 'info' },
          { title: first?.label3, field: 'so', color: 'red' },
          { title: first?.label4, field: 'ck', color: 'success' },
        ]}
        rows={rows}
      />
    </SummaryCard>
  );
}
