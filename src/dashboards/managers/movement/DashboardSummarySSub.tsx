import { useWindowDimensions, View } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { phrase, plainFinder } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { TableLine } from '../../parts/FigureTable';
import { PeriodPage } from '../../parts/PeriodPage';
import { SearchLine } from '../../parts/SearchLine';
import { startMonth } from '../../parts/startMonth';
import { useSearch } from '../useSearch';
import { cellsOf, columns, type StockMovementRow } from './movement';

/** How the current store's stock has changed in a month, product by product. */
export function DashboardSummarySSub({ navigation }: ScreenProps) {
  const { width } = useWindowDimensions();
  const { backgroundContent, light } = useColors();
  const { shopId = 0, shopName } = useAppState((state) => state.shopinfo) ?? {};
  const movement = usePeriodData<MonthChoice, StockMovementRow[]>({
    load: ({ year = 0, month = 0 }) =>
      dataOrError<StockMovementRow[]>((onRows) => DashboardAPI.DataDetailSummarySSub({ year, month, shopId }, onRows)),
    initialPeriod: startMonth,
    onError: (text) => ToastError(text),
  });
  const search = useSearch(movement.data);
  const { year, month } = movement.period;
  return (
    <PeriodPage
      navigation={navigation}
      title={phrase`${shopName} (${month}/${year})`}
      of={movement}
      choose={chooseMonth}
      busyText="Đang đồng bộ dữ liệu"
      top={
        <>
          <SearchLine placeholder="Tìm kiếm sản phẩm" value={search.text} onChange={search.onChange} />
          <TitleDashboard />
        </>
      }
    >
      {(rows) => (
        <GroupedList
          rows={rows}
          search={search.wanted}
          searchIn={['productName']}
          find={plainFinder}
          renderRow={(row, index) => (
            <TableLine
              isCentred
              isWide
              columns={columns}
              cells={cellsOf(row)}
              style={{ backgroundColor: index % 2 ? backgroundContent : light }}
            />
          )}
          footer={<View style={{ height: width / 2 }} />}
        />
      )}
    </PeriodPage>
  );
}

function TitleDashboard() {
  const { accent, surface } = useColors();
  return (
    <TableLine
      isCentred
      isWide
      columns={columns}
      textStyle={{ color: accent, fontWeight: '700' }}
      style={{ backgroundColor: surface }}
    />
  );
}
