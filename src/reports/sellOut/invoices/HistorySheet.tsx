import { ScrollView, StyleSheet } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space } from '@/Themes/tokens';
import { InvoicePhotos } from './InvoicePhotos';
import type { Invoice, InvoicePhoto, Verification } from './invoice';

type Input = Record<'sellDate' | 'imei1' | 'quantity' | 'confirmedNote', string | number | null>;

/** How an invoice was verified before. */
function HistorySheet({ payload: { listResult } }: SheetProps<Invoice>) {
  const { red, light } = useColors();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <SheetTitle>Lịch sử xác thực</SheetTitle>
      {listIn<Verification>(listResult)?.map(({ dataInput, dataPhoto, createdDate }) => {
        const [input] = listIn<Partial<Input>>(dataInput) ?? [];
        const { sellDate, imei1, quantity, confirmedNote } = input ?? {};
        return (
          <Card key={createdDate} style={styles.entry}>
            <AppText style={styles.strong}>{phrase`Ngày bán : ${sellDate}`}</AppText>
            <AppText>{phrase`Số serial : ${imei1}`}</AppText>
            <AppText>{phrase`Số lượng : ${quantity}`}</AppText>
            <AppText
              style={[styles.strong, { color: readable(red, light) }]}
            >{phrase`Lí do : ${confirmedNote}`}</AppText>
            <AppText>{phrase`Cập nhật lúc : ${dayjs(createdDate ?? null).format('YYYY-MM-DD HH:mm')}`}</AppText>
            <InvoicePhotos photos={listIn<InvoicePhoto>(dataPhoto) ?? []} />
          </Card>
        );
      })}
    </ScrollView>
  );
}

export const showHistory = registerSheet('invoiceHistory', HistorySheet);

const styles = StyleSheet.create({
  list: { gap: space.m, padding: space.l },
  entry: { gap: 2 },
  strong: { fontWeight: '700' },
});
