import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseOnCalendar } from '@/components/period/CalendarSheet';
import { PeriodBody } from '@/components/period/PeriodBody';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { Page } from '@/components/view/Page';
import { isValid } from '@/core/format/numbers';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { OnlineSellOutRow } from '@/storage/sellOut/SelloutAPI';
import { font, space } from '@/Themes/tokens';
import { useDaySales } from './useDaySales';

/** The sales of a store on a day, which are only saved on the server. */
export function SellOutLumora({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const { sales, remove } = useDaySales();
  const enter = (ItemSaved?: OnlineSellOutRow) =>
    navigation.navigate('selloutlumoinput', { ItemSaved, onLoad: sales.reload });
  return (
    <Page>
      <HeaderCustom
        title={`Báo cáo số bán ${sales.period.replaceAll('-', '/')}`}
        leftFunc={navigation.goBack}
        iconRight="filter"
        rightFunc={() => sales.choose(chooseOnCalendar)}
      />
      <PeriodBody of={sales} busyText="Đang tải dữ liệu...">
        {(rows) => (
          <GroupedList
            rows={rows}
            // Lets the user scroll the last sale out from under the button.
            footer={<View style={{ height: height / 4 }} />}
            renderRow={(sale) => (
              <SOItem key={sale.id} sale={sale} onPress={() => enter(sale)} onDelete={() => remove(sale)} />
            )}
          />
        )}
      </PeriodBody>
      <FloatActionButton typeAction={TypeFAB.pressItem} iconActionName="add" onAction={() => enter()} />
    </Page>
  );
}

interface ItemProps {
  sale: OnlineSellOutRow;
  onPress: () => void;
  onDelete: () => void;
}

const linesOf = (sale: OnlineSellOutRow) => [
  sale.contactName && `Khách hàng : ${sale.contactName}`,
  sale.phone && `Số điện thoại : ${sale.phone}`,
  sale.productCode && `Mã :${sale.productCode}${sale.category ? ` - Ngành hàng : ${sale.category}` : ''}`,
  sale.segment && `Loại ${sale.segment}`,
  sale.subSegment && `Model ${sale.subSegment}`,
  sale.imeI1 && `IMEI : ${sale.imeI1}`,
  isValid(sale.price) && `Giá : ${sale.price} VNĐ`,
  sale.note && `Ghi chú ${sale.note}`,
];

function SOItem({ sale, onPress, onDelete }: ItemProps) {
  const { light, grayLight, success } = useColors();
  const { fill, ink } = filled(success);
  return (
    <GmailStyleSwipeableRow deleteItem={onDelete}>
      <Press onPress={onPress} style={[styles.sale, { backgroundColor: light, borderColor: grayLight }]}>
        <View style={styles.lines}>
          {linesOf(sale).map(
            (line) =>
              !!line && (
                <AppText key={line} style={styles.line}>
                  {line}
                </AppText>
              ),
          )}
        </View>
        {sale.quantity !== null && sale.quantity !== undefined && (
          <View style={[styles.quantity, { backgroundColor: fill }]}>
            <AppText style={[styles.number, { color: ink }]}>{sale.quantity || 0}</AppText>
          </View>
        )}
      </Press>
    </GmailStyleSwipeableRow>
  );
}

const styles = StyleSheet.create({
  sale: { flexDirection: 'row', borderBottomWidth: 1 },
  lines: { flex: 1, gap: 2, paddingHorizontal: space.l, paddingVertical: space.m },
  line: { fontSize: font.small },
  quantity: { minWidth: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.s },
  number: { fontWeight: '700' },
});
