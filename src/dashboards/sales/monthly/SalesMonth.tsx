import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { toggled } from '@/components/chips/ChipBar';
import { PullDown } from '@/components/list/pullDown';
import { RowView } from '@/components/list/RowView';
import { Scroller } from '@/components/list/scroller';
import { chooseMonth } from '@/components/period/MonthSheet';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useLater } from '@/core/view/useLater';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { FoldedRow } from '../../parts/FoldedRow';
import { PeriodPage } from '../../parts/PeriodPage';
import { SearchLine } from '../../parts/SearchLine';
import { type DashboardDetailRow, daysOf, entriesOf, type SalesDay, type SalesDetailLine, searchedDays } from './days';
import { SaleRow, StoreHeading } from './rows';

/** What differs between the screens that show the sales of a month. */
interface Kind {
  /** A code of `TYPE_DASHBOARD`. */
  type: string;
  /** 0: all stores. */
  shopId: number;
  busyText: string;
  searchIn: readonly (keyof SalesDetailLine)[];
  textsOf: (line: SalesDetailLine) => string[];
  hasPhotos?: boolean;
}

interface Props extends Kind {
  navigation: ScreenProps['navigation'];
}

/** The sales of a month by day. */
export function SalesMonth({ navigation, ...kind }: Props) {
  const month = usePeriodData<MonthChoice, SalesDay[]>({
    load: async ({ month = 0, year = 0 }) => {
      const days = await dataOf<DashboardDetailRow[]>((onDays) =>
        DashboardAPI.GetDataDashboardDetail(month, year, kind.shopId, onDays, kind.type),
      );
      return days && daysOf(days);
    },
    initialPeriod: monthOf(new Date()),
  });
  return (
    <PeriodPage
      navigation={navigation}
      title={phrase`Doanh số chi tiết ${month.period.monthname} ${month.period.yearname}`}
      of={month}
      choose={chooseMonth}
      busyText={kind.busyText}
    >
      {(days) => <Days days={days} reload={month.reload} {...kind} />}
    </PeriodPage>
  );
}

interface DaysProps extends Pick<Kind, 'searchIn' | 'textsOf' | 'hasPhotos'> {
  days: readonly SalesDay[];
  reload: () => unknown;
}

function Days({ days, reload, searchIn, textsOf, hasPhotos }: DaysProps) {
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  // Filter the days a moment later, so that typing stays fast.
  const wanted = useLater(search);
  const [opened, setOpened] = useState<readonly number[]>([]);
  // Days that the user opens during a search don't stay open after it.
  const [openedFound, setOpenedFound] = useState(opened);
  const find = (text: string) => {
    setSearch(text);
    setOpenedFound(opened);
  };
  const press = wanted ? setOpenedFound : setOpened;
  return (
    <>
      <SearchLine placeholder="Tìm kiếm nhân viên" value={search} onChange={find} />
      <FlashList
        // A new search shows its results from the top.
        key={wanted}
        data={entriesOf(searchedDays(days, wanted, searchIn), wanted ? openedFound : opened)}
        getItemType={(entry) => ('day' in entry ? 'day' : 'row' in entry ? 'sale' : 'store')}
        renderItem={({ item }) => {
          if ('heading' in item) return <StoreHeading name={item.heading} />;
          if ('row' in item) return <SaleRow line={item.row} texts={textsOf(item.row)} hasPhotos={hasPhotos} />;
          const { place, sellDate } = item.day;
          const turn = () => press((all) => toggled(all, place));
          return <FoldedRow icon="calendar-alt" name={sellDate} isOpen={item.isOpen} onPress={turn} />;
        }}
        CellRendererComponent={RowView}
        renderScrollComponent={Scroller}
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={{ disabled: true }}
        // Room below the last day, so that it can scroll to the top, too.
        ListFooterComponent={<View style={{ height: height * 0.7 }} />}
        refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
      />
    </>
  );
}
