import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type MonthChoice, monthOf } from '@/components/calendar/monthChoice';
import { toggled } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PullDown } from '@/components/list/pullDown';
import { Scroller } from '@/components/list/scroller';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { type DashboardDetailRow, daysOf, entriesOf, type SalesDay, type SalesDetailLine, searchedDays } from './days';
import { DayRow, SaleRow, StoreHeading } from './rows';

/** In what the months of sales differ. */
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
    <Page>
      <HeaderCustom
        title={`Doanh số chi tiết ${month.period.monthname} ${month.period.yearname}`}
        leftFunc={navigation.goBack}
        iconRight="calendar-alt"
        rightFunc={() => void month.choose(chooseMonth)}
      />
      <PeriodBody of={month} busyText={kind.busyText}>
        {(days) => <Days days={days} reload={month.reload} {...kind} />}
      </PeriodBody>
    </Page>
  );
}

interface DaysProps extends Pick<Kind, 'searchIn' | 'textsOf' | 'hasPhotos'> {
  days: readonly SalesDay[];
  reload: () => unknown;
}

function Days({ days, reload, searchIn, textsOf, hasPhotos }: DaysProps) {
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  const [opened, setOpened] = useState<readonly number[]>([]);
  // What is opened among the days found says nothing of the whole month.
  const [openedFound, setOpenedFound] = useState(opened);
  const find = (text: string) => {
    setSearch(text);
    setOpenedFound(opened);
  };
  const press = search ? setOpenedFound : setOpened;
  return (
    <>
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm nhân viên" value={search} onChange={find} />
      </View>
      <FlashList
        data={entriesOf(searchedDays(days, search, searchIn), search ? openedFound : opened)}
        getItemType={(entry) => ('day' in entry ? 'day' : 'row' in entry ? 'sale' : 'store')}
        renderItem={({ item }) => {
          if ('heading' in item) return <StoreHeading name={item.heading} />;
          if ('row' in item) return <SaleRow line={item.row} texts={textsOf(item.row)} hasPhotos={hasPhotos} />;
          const { place, sellDate } = item.day;
          return <DayRow date={sellDate} isOpen={item.isOpen} onPress={() => press((all) => toggled(all, place))} />;
        }}
        renderScrollComponent={Scroller}
        keyboardShouldPersistTaps="handled"
        maintainVisibleContentPosition={{ disabled: true }}
        // The last day, too, can come to the top.
        ListFooterComponent={<View style={{ height: height * 0.7 }} />}
        refreshControl={<PullDown refreshing={false} onRefresh={() => void reload()} />}
      />
    </>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: space.l, paddingVertical: space.s } });
