import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { GetDataTripBillsDetail } from '@/storage/trips/trips';
import { font, space } from '@/Themes/tokens';
import { useTripKind } from '../../model/kinds';
import type { TripPoint } from '../../model/trip';
import { ActionPress } from '../../parts/ActionPress';
import { CostItemView } from '../../parts/CostItemView';
import { linesOf } from '../../parts/costLines';
import { ItemView } from '../../parts/ItemView';
import { money } from '../../parts/NumberFormatView';
import { TripPointsHeader } from '../../parts/TripPointsHeader';
import { countBills, type TripBillDetail, type TripBillRow } from '../bills';
import { wayOf } from '../places';
import { costsOf } from './costs';
import type { MonthActions } from './useMonthBills';

interface Props {
  item: TripBillRow;
  /** The index of the tab. */
  tab: number;
  actions: MonthActions;
}

/** A trip of the month: where it led, what it has cost, and what can be done with its costs. */
export function ItemResultInvoice({ item, tab, actions }: Props) {
  const colors = useColors();
  const kind = useTripKind();
  const { fromDate, toDate, provinceList, isUsePoint, confirmNote, isCanCancel, isCanNext, isCanSubmit } = item;
  const points = (isOn(isUsePoint) && listIn<TripPoint>(provinceList)) || [];
  return (
    <Card style={styles.card}>
      <View style={styles.lines}>
        <ItemView iconName="calendar-alt" value={phrase`Từ ${fromDate} Đến ${toDate}`} styleView={styles.days} />
        {points.length > 0 && <TripPointsHeader points={points} />}
        <ItemView iconName="plane-departure" value={wayOf(item, kind)} />
      </View>
      <View style={styles.lines}>
        {linesOf(costsOf(kind), item).map((cost) => (
          <CostItemView key={cost.title} cost={cost} />
        ))}
        <ItemView
          iconName="money-bill"
          value="Tổng chi phí "
          amount={money(item.totalCosts)}
          styleView={styles.total}
        />
        {!!confirmNote && <ItemView iconName="comment-alt" value={`Quản trị viên ghi chú : ${confirmNote}`} />}
      </View>
      {[isCanCancel, isCanNext, isCanSubmit].some((flag) => isOn(flag)) && (
        <FormGroup
          title="Ghi chú"
          name="note"
          multiline
          placeholder="Nhập ghi chú"
          value={actions.noteOf(item)}
          editable={!actions.busy}
          handleChangeForm={(text) => actions.write(item, text)}
        />
      )}
      <View style={styles.actions}>
        {isOn(isCanCancel) && isOn(item.isCancelInView) && (
          <ActionPress title="Bỏ quyết toán" colorAction={colors.red} onPress={() => actions.cancel(item)} />
        )}
        {isOn(isCanNext) && isOn(item.isCanNextInView) && (
          <ActionPress title="Chuyển kì sau" colorAction={colors.yellow} onPress={() => actions.carryOver(item)} />
        )}
        {isOn(isCanSubmit) && (
          <ActionPress title="Xác nhận" colorAction={colors.success} onPress={() => actions.submit(item)} />
        )}
        <View>
          <ActionPress title="Chứng từ" colorAction={colors.bluesky} onPress={() => actions.open(item, tab)} />
          <BillCount detailId={item.detailId} />
        </View>
      </View>
    </Card>
  );
}

/** Shows how many bills a trip has, as soon as they are loaded. */
function BillCount({ detailId }: Pick<TripBillRow, 'detailId'>) {
  const { tomato } = useColors();
  const { data } = useLoaded(() => GetDataTripBillsDetail<TripBillDetail>(detailId), detailId);
  return <View style={styles.count}>{data && <Badge text={countBills(data)} color={tomato} />}</View>;
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s },
  lines: { gap: space.xs },
  days: { fontSize: font.body, fontWeight: '700' },
  total: { fontWeight: '700' },
  // The count of bills reaches above its button.
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.s, marginTop: space.s },
  count: { position: 'absolute', top: -space.s, right: -space.s, pointerEvents: 'none' },
});
