import { Bars } from '@/components/charts/Bars';
import { Card } from '@/components/view/Card';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { EmployeeProfileDetail } from '@/storage/employee/Employee';
import type { MonthSales } from './month';

/** An employee's sales by month, stacked with the targets. */
export function EmployeeSOTrend({ data }: { data: EmployeeProfileDetail }) {
  const { primary, grey, info } = useColors();
  const months = listIn<MonthSales>(data.detail) ?? [];
  return (
    <Card>
      <AppText role="heading" style={{ fontWeight: '700' }}>
        {data.groupNameVN}
      </AppText>
      <Bars
        stacked
        labels={months.map(({ Month, Year }) => phrase`T${Month},\n${Year}`)}
        bars={[
          { label: 'Actual', color: primary, values: months.map(({ Quantity }) => Quantity) },
          { label: 'Target', color: grey, values: months.map(({ Target }) => Target) },
        ]}
        line={{
          label: 'Percent',
          color: info,
          values: months.map(({ Percent }) => Percent),
          format: (percent) => `${percent} %`,
        }}
        height={240}
        showAxis
        showValues={false}
        noteColor={primary}
      />
    </Card>
  );
}
