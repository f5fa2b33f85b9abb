import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { phrase, plainFinder } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { dataOrError } from '@/core/request/dataOf';
import { useAppState, useColors } from '@/core/state/store';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { TableLine } from '../../parts/FigureTable';
import { startMonth } from '../../parts/startMonth';
import { useSearch } from '../useSearch';
import { cellsOf, columns, type StockMovementRow } from './movement';

/** How the current store's stock has changed in a month, product by product. */
export function DashboardSummarySSub({ navigation }: ScreenProps) {
  const { width } = useWindowDimensions();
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
    <Page>
      <HeaderCustom
        title={phrase`${shopName} (${month}/${year})`}
        leftFunc={navigation.goBack}
        iconRight="calendar-alt"
        rightFunc={() => void movement.choose(chooseMonth)}
      />
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm sản phẩm" value={search.text} onChange={search.onChange} />
      </View>
      <TitleDashboard />
      <PeriodBody of={movement} busyText="Đang đồng bộ dữ liệu">
        {(rows) => (
          <GroupedList
            rows={rows}
            search={search.wanted}
            searchIn={['productName']}
            find={plainFinder}
            renderRow={(row, index) => <ProductLine row={row} isShaded={index % 2 > 0} />}
            footer={<View style={{ height: width / 2 }} />}
          />
        )}
      </PeriodBody>
    </Page>
  );
}

function TitleDashboard() {
  const { accent, surface } = useColors();
  return (
    <TableLine
      isCentred
      columns={columns}
      cells={columns.map(({ title }) => title)}
      letters={{ color: accent, fontWeight: '700' }}
      style={[styles.line, { backgroundColor: surface }]}
    />
  );
}

function ProductLine({ row, isShaded }: { row: StockMovementRow; isShaded: boolean }) {
  const { backgroundContent, light } = useColors();
  return (
    <TableLine
      isCentred
      columns={columns}
      cells={cellsOf(row)}
      style={[styles.line, { backgroundColor: isShaded ? backgroundContent : light }]}
    />
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: space.l, paddingVertical: space.s },
  line: { alignItems: 'center', paddingHorizontal: space.l },
});
