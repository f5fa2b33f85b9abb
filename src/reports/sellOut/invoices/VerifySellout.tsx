import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { askToCancel } from './CancelSheet';
import { cancelChecks } from './checks';
import { editInvoice } from './EditSheet';
import { showHistory } from './HistorySheet';
import { InvoiceCard } from './InvoiceCard';
import { type Invoice, mayChangePhotos } from './invoice';
import { sendInvoice } from './sending';
import { useInvoicePhotos } from './useInvoicePhotos';
import { useInvoices } from './useInvoices';

const levels = [
  { by: 'shopId', title: ({ shopName }: Invoice) => shopName ?? '' },
  { by: 'sellDate', title: ({ sellDate }: Invoice) => sellDate ?? '' },
] as const;

/** The invoices of a month that the server wants to have verified. */
export function VerifySellout({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const invoices = useInvoices();
  useLeaving({ navigation, hasEntries: invoices.isChanged });
  const { photosOf, remove } = useInvoicePhotos();
  const [search, setSearch] = useState('');
  const { tabs, tab, shown, put } = invoices;

  const cancel = (invoice: Invoice) =>
    askToCancel(async (note) => {
      if (!(await runChecks(cancelChecks, { note }))) return false;
      const cancelled = await sendInvoice(invoice, photosOf(invoice), 'cancel', note);
      if (cancelled) put(cancelled);
      return !!cancelled;
    });
  return (
    <Page>
      <HeaderCustom
        title={title || 'Kiểm tra xác thực hoá đơn'}
        subTitle={phrase`${invoices.period.monthname} - ${invoices.period.yearname}`}
        leftFunc={navigation.goBack}
        iconMiddle="search"
        middleFunc={() => void invoices.choose(chooseMonth)}
      />
      <PeriodBody of={invoices} busyText="Đang cập nhật dữ liệu">
        {() =>
          tab && (
            <>
              {tabs.length > 1 && (
                <ChipBar
                  chips={tabs}
                  chosen={[tab.id]}
                  onPress={({ id }) => {
                    setSearch('');
                    invoices.open(id);
                  }}
                />
              )}
              <View style={styles.search}>
                <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
              </View>
              <GroupedList
                rows={shown}
                levels={levels}
                search={search}
                searchIn={['productName']}
                extraData={photosOf}
                onRefresh={invoices.reload}
                footer={<View style={{ height: height / 3 }} />}
                renderRow={(invoice) => (
                  <InvoiceCard
                    invoice={invoice}
                    photos={photosOf(invoice)}
                    onDeletePhoto={mayChangePhotos(invoice) ? remove : undefined}
                    onCancel={() => cancel(invoice)}
                    onHistory={() => showHistory(invoice)}
                    onEdit={() => editInvoice({ invoice, put })}
                  />
                )}
              />
            </>
          )
        }
      </PeriodBody>
    </Page>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: space.l, paddingBottom: space.m } });
