import { HeaderCustom } from '@/components/header/HeaderCustom';
import { chooseMonth } from '@/components/period/MonthSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { askToCancel } from './CancelSheet';
import { cancelChecks } from './checks';
import { editInvoice } from './EditSheet';
import { showHistory } from './HistorySheet';
import { InvoiceCard } from './InvoiceCard';
import { InvoiceTabs } from './InvoiceTabs';
import { type Invoice, mayChangePhotos } from './invoice';
import { sendInvoice } from './sending';
import { useInvoicePhotos } from './useInvoicePhotos';
import { useInvoices } from './useInvoices';

/** The invoices of a month that the server wants to have verified. */
export function VerifySellout({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const invoices = useInvoices();
  useLeaving({ navigation, hasEntries: invoices.isChanged });
  const { photosOf, remove } = useInvoicePhotos();
  const { put } = invoices;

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
        {(month) => (
          <InvoiceTabs
            month={month}
            extraData={photosOf}
            onRefresh={invoices.reload}
            renderInvoice={(invoice) => (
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
        )}
      </PeriodBody>
    </Page>
  );
}
