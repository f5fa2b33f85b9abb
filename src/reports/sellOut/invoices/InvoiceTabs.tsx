import { type ReactElement, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { EmptyState } from '@/components/view/EmptyState';
import { space } from '@/Themes/tokens';
import type { Invoice } from './invoice';
import type { Month } from './useInvoices';

interface Props {
  month: Month;
  /** A new value renders the invoices again. */
  extraData: unknown;
  onRefresh: () => void;
  renderInvoice: (invoice: Invoice) => ReactElement;
}

const levels = [
  { by: 'shopId', title: ({ shopName }: Invoice) => shopName ?? '' },
  { by: 'sellDate', title: ({ sellDate }: Invoice) => sellDate ?? '' },
] as const;

/** The invoices of a month, with a tab for each state and a search. */
export function InvoiceTabs({ month: { tabs, invoices }, extraData, onRefresh, renderInvoice }: Props) {
  const { height } = useWindowDimensions();
  const [chosen, choose] = useState(tabs[0]?.id);
  const [search, setSearch] = useState('');
  if (!tabs.length) return <EmptyState text="Không có dữ liệu" />;
  const ofTab = (id: number | undefined) => invoices.filter(({ status }) => status === id);
  return (
    <>
      {tabs.length > 1 && (
        <ChipBar
          chips={tabs.map((tab) => ({ ...tab, count: ofTab(tab.id).length }))}
          chosen={chosen === undefined ? [] : [chosen]}
          onPress={({ id }) => {
            setSearch('');
            choose(id);
          }}
        />
      )}
      <View style={styles.search}>
        <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
      </View>
      <GroupedList
        rows={ofTab(chosen)}
        levels={levels}
        search={search}
        searchIn={['productName']}
        extraData={extraData}
        onRefresh={onRefresh}
        footer={<View style={{ height: height / 3 }} />}
        renderRow={renderInvoice}
      />
    </>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: space.l, paddingBottom: space.m } });
