import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggled } from '@/components/chips/ChipBar';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { Card } from '@/components/view/Card';
import { formatNumber } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { SellInOrder } from '@/storage/sellIn/orders';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type HistoryDay, rowsOf } from './history';

interface Props {
  days: readonly HistoryDay[];
  /** Text to find in the names of the products. */
  search: string;
}

/** Days that open to show their orders; they stay open while the user searches. */
export function HistoryDays({ days, search }: Props) {
  const [open, setOpen] = useState<readonly number[]>([]);
  const rows = rowsOf(days, search, open);
  return (
    rows.length > 0 && (
      <GroupedList
        rows={rows}
        search={search}
        extraData={open}
        renderRow={(row) =>
          'order' in row ? (
            <OrderLine order={row.order} />
          ) : (
            <DayBar
              date={row.day.date}
              isOpen={open.includes(row.place)}
              onPress={() => setOpen(toggled(open, row.place))}
            />
          )
        }
      />
    )
  );
}

function DayBar({ date, isOpen, onPress }: { date: string; isOpen: boolean; onPress: () => void }) {
  const { surface } = useColors();
  return (
    <Press aria-expanded={isOpen} onPress={onPress} style={[styles.day, { backgroundColor: surface }]}>
      <AppText style={styles.strong}>{date}</AppText>
      <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={16} />
    </Press>
  );
}

function OrderLine({ order }: { order: SellInOrder }) {
  const amounts = [
    { title: 'Số lượng', amount: order.quantityValue },
    { title: 'Giá NPP', amount: order.price },
  ].filter(({ amount }) => !!Number(amount));
  return (
    <Card style={styles.card}>
      <AppText>{`Số hoá đơn : ${order.orderNo ?? ''}`}</AppText>
      <AppText>{`NPP : ${order.dealerName ?? ''}`}</AppText>
      <View style={styles.columns}>
        <View style={styles.product}>
          <AppText style={styles.heading}>Tên sản phẩm :</AppText>
          <AppText>{order.productName}</AppText>
        </View>
        {amounts.map(({ title, amount }) => (
          <Amount key={title} title={title} amount={amount} />
        ))}
      </View>
    </Card>
  );
}

function Amount({ title, amount }: { title: string; amount: number | null }) {
  const { grayLight } = useColors();
  return (
    <View style={styles.amount}>
      <AppText style={styles.heading}>{title}</AppText>
      <AppText style={[styles.box, { borderColor: grayLight }]}>{formatNumber(amount, ',')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  day: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: space.s,
    paddingHorizontal: space.l,
  },
  strong: { fontWeight: '700' },
  card: { marginHorizontal: space.l, marginBottom: space.m, gap: 2 },
  columns: { flexDirection: 'row', gap: space.m, paddingTop: space.s },
  product: { flex: 1, gap: 2 },
  heading: { fontSize: font.small, fontWeight: '700' },
  amount: { alignItems: 'center', gap: 2 },
  box: { minWidth: 56, padding: space.xs, borderWidth: 1, borderRadius: radius.s, textAlign: 'center' },
});
