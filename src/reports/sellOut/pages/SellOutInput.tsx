import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { NumberField } from '@/components/number/NumberField';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { type Checks, runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { listIn, recordIn } from '@/core/format/read';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { saleProduct } from '@/storage/sellOut/products';
import { getResSellOut, type Sale } from '@/storage/sellOut/sales';
import type { ReportVisit } from '@/storage/send/sendReport';
import { isUnderway, UNDERWAY } from '@/storage/send/underway';
import { noteEntry } from '@/storage/visits/reportState';
import { font, space } from '@/Themes/tokens';
import { dayText, saleOf } from '../sales/entry';
import type { Entry } from '../sales/fields';
import { isNoSale } from '../sales/saleTexts';
import { addSale, OLD_DAY, sellOutOf } from '../sales/sending';
import { CategoryControl } from './CategoryControl';

/** A page as the settings define it. Its key there says what it asks for. */
interface Asked {
  title?: string;
  list?: unknown;
}

interface Facts {
  entry: Entry;
  /** The sell-out report that sends the sale. */
  report: ReportVisit;
  /** The sales of the visit. */
  sales: readonly Sale[];
}

const NOTHING_SOLD = 'Bạn đã báo "No Sell" cho lần ghé thăm này!';

const checks: Checks<Facts> = [
  ({ report }) => report.workDate !== today() && { text: OLD_DAY, by: 'toast' },
  // The new sale could be added to one that is being sent, so the user has to wait.
  ({ report }) => isUnderway(report) && { text: UNDERWAY, by: 'toast' },
  ({ sales }) => sales.some(isNoSale) && { text: NOTHING_SOLD, by: 'toast' },
  ({ entry }) => !entry.productId && { text: 'Bạn chưa chọn sản phẩm bán', by: 'toast' },
  ({ entry }) => !(Number(entry.quantity) >= 1) && { text: 'Số lượng không hợp lệ', by: 'toast' },
];

/** The form for a sale of the visit, page by page. */
export function SellOutInput({ navigation }: ScreenProps) {
  const menu = useAppState((state) => state.kpiinfo);
  const visit = useAppState((state) => state.workinfo);
  const pages = Object.entries(recordIn<Record<string, Asked>>(menu.reportItem) ?? {});
  const [entry, setEntry] = useState<Entry>({ quantity: 1 });
  useLeaving({ navigation, hasEntries: !!entry.productId });
  const edit = (values: Entry) => setEntry((old) => ({ ...old, ...values }));

  const [busy, run] = useBusy();
  const save = () =>
    run(async () => {
      const report = await sellOutOf(visit);
      if (!(await runChecks(checks, { entry, report, sales: await getResSellOut(visit) }))) return;
      if (!(await addSale(saleOf({ ...entry, reportDate: dayText(visit.workDate) }, visit), report))) return;
      void noteEntry(report);
      setEntry({ quantity: 1 });
      ToastSuccess('Đã lưu', 'Thông báo', 'top');
    });
  const inputOf = (key: string, { title = '', list }: Asked = {}) => {
    if (key === 'products') {
      const choose = async (productId: unknown) => edit((await saleProduct(Number(productId))) ?? {});
      return <CategoryControl config={listIn<{ name: string }>(list) ?? []} onProduct={({ code }) => choose(code)} />;
    }
    return (
      <View style={styles.page}>
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
        {key === 'quantity' && (
          <NumPad_V2
            value={entry.quantity}
            placeholderText={title}
            handerNumberChange={(_, quantity) => edit({ quantity })}
          />
        )}
        {key === 'price' && (
          <NumberField
            value={Number(entry.price) || null}
            keepZero={false}
            label={title}
            onChange={(price) => edit({ price })}
          />
        )}
      </View>
    );
  };
  return (
    <Page>
      <HeaderCustom title="Nhập doanh số bán hàng" iconRight="times" rightFunc={navigation.goBack} />
      <AppText style={styles.product}>{entry.productName}</AppText>
      <Carousel count={pages.length} renderPage={(at) => pages[at] && inputOf(...pages[at])} />
      <Button title="Lưu" icon="save" busy={busy} onPress={save} style={styles.save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l, padding: space.l },
  title: { fontSize: font.title, fontWeight: '700' },
  product: { padding: space.l, fontWeight: '600' },
  save: { marginHorizontal: space.l, marginVertical: space.s },
});
