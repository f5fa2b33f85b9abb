/*
 * Loads and shows the sell-in of one month under one grouping. The grouping and the month form a
 * single period, so a change of either goes through `usePeriodData` and leads to a request with
 * both. The calendar button opens the sheet that picks them, and the loaded groups are passed on
 * as a searchable tree.
 */
import { monthOf } from '@/components/calendar/monthChoice';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useAppState } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import type { DetailGroup } from '../../parts/tree/rows';
import { SellInDetails } from './SellInDetails';
import { chooseView } from './ViewSheet';
import type { SellInView } from './view';

/** The sell-in of a month: that of the current store, or of all stores if there is none. */
export function DashboardSellInDetails({ navigation }: ScreenProps) {
  // The request uses 0 when there is no current store.
  const shopId = useAppState((state) => state.shopinfo?.shopId ?? 0);
  const sellIn = usePeriodData<SellInView, DetailGroup[]>({
    load: ({ tagView, month: { year, month } }) => {
      // `as const` keeps 'SELLIN' a literal type instead of widening it to string.
      const filter = { dashboardType: 'SELLIN', shopId, yearValue: year, monthValue: month, tagView } as const;
      return dataOrError<DetailGroup[]>((onRows) => DashboardAPI.GetDashboardDetails(filter, onRows));
    },
    initialPeriod: { tagView: 'Dealer', month: monthOf(new Date()) },
    onError: (text) => ToastError(text, 'Lỗi dữ liệu', 'top'),
  });
  // Taken from the period, so the title and the text for an empty month name the month that was
  // asked for.
  const { year, month } = sellIn.period.month;
  return (
    <Page>
      <HeaderCustom
        title={`Chi tiết doanh số Tháng ${month} - ${year}`}
        leftFunc={navigation.goBack}
        iconRight="calendar-alt"
        rightFunc={() => void sellIn.choose(chooseView)}
      />
      <SellInDetails of={sellIn} empty={`Không có dữ liệu Tháng ${month} - ${year}`} />
    </Page>
  );
}
