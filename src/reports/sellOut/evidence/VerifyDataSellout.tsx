import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { YearMonthSelected } from '@/components/calendar/YearMonthSelected';
import { ChipBar } from '@/components/chips/ChipBar';
import { FaultPlace } from '@/components/form/fault';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { PeriodBody } from '@/components/period/PeriodBody';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { type EvidenceSale, salesWith } from './evidenceSales';
import { SaleCard } from './SaleCard';
import { useEvidenceReport } from './useEvidenceReport';

interface FilterPayload {
  month: MonthChoice;
  onMonth: (month: MonthChoice) => void;
}

/** Each tap loads the chosen month, and the sheet stays open. */
const chooseMonth = registerSheet('filterMonth', ({ payload }: SheetProps<FilterPayload>) => (
  <YearMonthSelected option={payload.month} onYearMonth={payload.onMonth} />
));

/** The sales of a month for which the server wants evidence. */
export function VerifyDataSellout({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const [tab, setTab] = useState(0);
  const [search, setSearch] = useState('');
  const [status, setStatus] = useState<string>();
  const { month, dealers, entries, fault, isSending, edit, send } = useEvidenceReport(({ row }, all) => {
    // The sale may be in another tab or hidden by the search.
    setSearch('');
    setStatus(undefined);
    setTab(all.findIndex(({ sales }) => sales.includes(row as EvidenceSale)));
  });
  const statuses = dealers[tab]?.statuses ?? [];
  const filter: FilterPayload = { month: month.period, onMonth: month.show };
  return (
    <Page>
      <HeaderCustom
        title={title}
        subTitle={[month.period.monthname, month.period.yearname].filter(Boolean).join(' - ')}
        leftFunc={navigation.goBack}
        iconMiddle="search"
        middleFunc={() => chooseMonth(filter)}
        iconRight="cloud-upload-alt"
        rightFunc={!month.isLoading && send}
        busy={isSending}
      />
      <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} containerStyle={styles.search} />
      <PeriodBody of={month} busyText="Đang cập nhật dữ liệu">
        {(all) =>
          all.length ? (
            <View style={styles.body} pointerEvents={isSending ? 'none' : 'auto'}>
              {statuses.length > 0 && (
                <ChipBar
                  chips={statuses.map((name) => ({ id: name, name }))}
                  chosen={status === undefined ? [] : [status]}
                  onPress={({ id }) => setStatus(id === status ? undefined : id)}
                />
              )}
              <FaultPlace value={fault}>
                <Tabs
                  tabs={all.map((dealer, index) => ({ ...dealer, key: `${index} ${dealer.name}`, title: dealer.name }))}
                  index={tab}
                  onIndex={setTab}
                  renderPage={(dealer) => (
                    <GroupedList
                      id="SaleId"
                      rows={salesWith(dealer, status)}
                      levels={[{ by: 'SaleDate' }]}
                      search={search}
                      searchIn={['ProductName', 'ProductCode', 'statusEvident']}
                      extraData={entries}
                      renderRow={(sale) => (
                        <SaleCard
                          key={sale.SaleId}
                          sale={sale}
                          entry={entries[sale.SaleId] ?? {}}
                          onEdit={(changes) => edit(sale, changes)}
                        />
                      )}
                    />
                  )}
                />
              </FaultPlace>
            </View>
          ) : (
            <EmptyState text="Không có số bán cần xác minh" />
          )
        }
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginVertical: space.s },
  body: { flex: 1 },
});
