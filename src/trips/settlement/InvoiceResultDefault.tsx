import { useState } from 'react';
import { FaultPlace } from '@/components/form/fault';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Tabs } from '@/components/tabs/Tabs';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { ToastError } from '@/core/overlay/toasts';
import type { TripDay } from '../model/days';
import { useRenewed } from '../parts/useRenewed';
import { billsOfMonth, type Month, type MonthBills, monthOf, type TripDocument } from './documents';
import { ItemResultInvoice } from './month/ItemResultInvoice';
import { statusTabs } from './month/statusTabs';
import { useMonthBills } from './month/useMonthBills';
import { ViewInvoiceDefault } from './month/ViewInvoiceDefault';

interface Props {
  /** By default, the month of this day is shown. */
  day: TripDay;
  /** The bills that were open last. The screen returns to their month and status. */
  last?: TripDocument;
  onDocument: (load: () => Promise<TripDocument>) => Promise<void>;
}

/** The trips of a month with their costs and the state of their settlement. */
export function InvoiceResultDefault({ day, last, onDocument }: Props) {
  const [initialPeriod] = useState(() => last?.month ?? monthOf(day));
  const months = useRenewed<Month, MonthBills>({ initialPeriod, load: billsOfMonth, onError: ToastError });
  const [tab, setTab] = useState(last?.tab ?? 0);
  const choose = () =>
    months.choose(async (period, onPick) => {
      const withAll = ({ year = period.year, month = period.month }) => ({ year, month });
      const chosen = await chooseMonth(period, (picked) => onPick(withAll(picked)));
      return chosen && withAll(chosen);
    });
  const { year, month } = months.period;
  return (
    <>
      <Button kind="plain" icon="calendar-alt" title={`Tháng ${month}/${year}`} onPress={() => void choose()} />
      <PeriodBody of={months} busyText="Đang tải quyết toán">
        {(bills) => (
          <MonthView
            bills={bills}
            reload={() => months.renew(months.period)}
            onDocument={onDocument}
            tab={tab}
            onTab={setTab}
          />
        )}
      </PeriodBody>
    </>
  );
}

interface MonthProps extends Pick<Props, 'onDocument'> {
  bills: MonthBills;
  reload: () => unknown;
  tab: number;
  onTab: (tab: number) => void;
}

function MonthView({ bills, reload, onDocument, tab, onTab }: MonthProps) {
  const actions = useMonthBills({ bills, reload, onDocument });
  const { dataDefault, dataDetail } = bills;
  const summary = <ViewInvoiceDefault sums={dataDefault} />;
  const tabs = statusTabs(dataDetail);
  if (!tabs.length) {
    return (
      <>
        {summary}
        {!dataDetail.length && <NoRows text="Tháng này chưa có chuyến công tác" isKnown onRetry={reload} />}
      </>
    );
  }
  return (
    <FaultPlace value={actions.fault}>
      <Tabs
        header={summary}
        tabs={tabs}
        index={tab}
        onIndex={onTab}
        renderPage={({ rows, place }) => (
          <GroupedList
            rows={rows}
            id="detailId"
            extraData={actions}
            renderRow={(row) => <ItemResultInvoice key={row.detailId} item={row} tab={place} actions={actions} />}
          />
        )}
      />
    </FaultPlace>
  );
}
