import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { enteredValue } from '@/storage/visitRows/entered';
import { font, space } from '@/Themes/tokens';
import { InvoicePhotos } from './InvoicePhotos';
import type { Invoice, InvoicePhoto } from './invoice';

interface Props {
  invoice: Invoice;
  photos: readonly InvoicePhoto[];
  onDeletePhoto?: (photo: InvoicePhoto) => void;
  onCancel: () => void;
  onHistory: () => void;
  onEdit: () => void;
}

const lines: [label: string, name: keyof Invoice][] = [
  ['Cửa hàng', 'shopName'],
  ['Ngày bán', 'sellDate'],
  ['Sản phẩm', 'productName'],
  ['Số lượng', 'quantity'],
  ['Số serial', 'serial'],
  ['Khách hàng', 'customer'],
  ['Số điện thoại', 'phone'],
  ['Địa chỉ', 'address'],
];
/** Notes about what is wrong with the invoice. */
const warnings: typeof lines = [
  ['Admin ghi chú', 'dealineNote'],
  ['Lí do từ chối', 'confirmedNote'],
];

export function InvoiceCard({ invoice, photos, onDeletePhoto, onCancel, onHistory, onEdit }: Props) {
  const { red, light, danger, accent } = useColors();
  const warning = { color: readable(red, light) };
  const results = listIn(invoice.listResult)?.length ?? 0;
  const line =
    (style?: object) =>
    ([label, name]: (typeof lines)[number]) =>
      !!enteredValue(invoice[name]) && (
        <AppText key={name} style={style}>{phrase`${label} : ${invoice[name]}`}</AppText>
      );
  const end = isOn(invoice.isEndDeadline) ? phrase` -> ${invoice.endTitle}` : '';
  return (
    <Card style={styles.card}>
      <View style={styles.columns}>
        <View style={styles.texts}>
          {lines.map(line())}
          {warnings.map(line([styles.warning, warning]))}
          <AppText>{`Hình đã chụp : ${photos.length}`}</AppText>
        </View>
        <View style={styles.actions}>
          {isOn(invoice.isShowCancel) && <ButtonAction iconName="trash" iconColor={danger} onPress={onCancel} />}
          {!isOn(invoice.isHideHistory) && (
            <View>
              <ButtonAction iconName="time" iconColor={accent} onPress={() => results > 0 && onHistory()} />
              <View style={styles.count}>
                <Badge text={results} color={danger} />
              </View>
            </View>
          )}
          <ButtonAction iconName="create" iconColor={accent} onPress={onEdit} />
        </View>
      </View>
      <InvoicePhotos key={invoice.detailId} photos={photos} onDelete={onDeletePhoto} />
      {!!invoice.dealine && (
        <View style={styles.deadline}>
          <Icon name="clock" size={14} color={warning.color} />
          <AppText style={warning}>{phrase`Thời hạn : ${dayjs(invoice.dealine).format('YYYY-MM-DD')}${end}`}</AppText>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m, gap: space.s },
  columns: { flexDirection: 'row', gap: space.s },
  texts: { flex: 1, gap: 2 },
  warning: { fontSize: font.title },
  actions: { gap: space.s },
  count: { position: 'absolute', top: -space.xs, right: -space.xs },
  deadline: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
