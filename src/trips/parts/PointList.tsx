/*
 * Renders the points of a trip, where the optional `storeKm` chooses between two forms. Without it
 * a point shows nights, days with meals and, if `isFull`, costs; with it the number of stores,
 * which also enters the distance. Values pass through `count` before they are shown, and `facts`
 * joins related ones to one line. A point without an address keeps its heading and a known
 * distance, but no details.
 */
import { StyleSheet, View } from 'react-native';
import { shownNumber } from '@/components/number/rules';
import type { Flag } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { shownDay } from '../model/days';
import type { TripPoint } from '../model/trip';
import { shownDistance } from './distance';

interface Props {
  points: readonly TripPoint[];
  /**
   * Kilometres that each store of a point adds to the distance. If given, points show their number of stores instead of
   * nights, meals and costs.
   */
  storeKm?: number;
  /** Also shows the days of arrival and the costs. */
  isFull?: boolean;
}

/** The points of a trip with their details. */
export const PointList = ({ points, storeKm, isFull }: Props) => (
  <View style={styles.list}>
    {points.map((point) => (
      <Point key={point.id} point={point} storeKm={storeKm} isFull={isFull} />
    ))}
  </View>
);

/**
 * Null, undefined and text that isn't a number become 0, so a detail shows 0 instead of NaN.
 */
const count = (value: Flag | undefined) => Number(value) || 0;
/** Joins facts to a line that breaks only between them. */
const facts = (...texts: string[]) => texts.map((text) => text.replaceAll(' ', '\u00a0')).join(' | ');

function Point({ point, storeKm, isFull }: { point: TripPoint } & Omit<Props, 'points'>) {
  const colors = useColors();
  const { addressPoint, arrivedDay, numberDay, eatDay, nightRestValue, foodCostPoint, vehicalValue } = point;
  // The heading counts from 1 while ids count from 0: the point with id 0, or "0", is "Điểm 1".
  const name = `Điểm ${Number(point.id) + 1}`;
  const day = isFull && arrivedDay ? ` - ${shownDay(arrivedDay)}` : '';
  // An unknown distance gives "", which leaves out its line in the heading. A `storeKm` of 0 still
  // selects the form with stores, because the checks compare with undefined.
  const distance = shownDistance(point, storeKm);
  // Computed for each point, but shown only with `isFull` and without `storeKm`.
  const costs = facts(
    `Khách sạn : ${shownNumber(count(nightRestValue))}`,
    `Ăn uống : ${shownNumber(count(foodCostPoint))}`,
    `Di chuyển : ${shownNumber(count(vehicalValue))}`,
  );
  return (
    <View style={styles.point}>
      <View style={styles.head}>
        <AppText style={[styles.name, !addressPoint && { color: readable(colors.tomato, colors.light) }]}>
          {name + day + (addressPoint ? '' : ': chưa có thông tin')}
        </AppText>
        {!!distance && (
          <AppText style={[styles.line, { color: colors.greylight }]}>{`Khoảng cách ~${distance}`}</AppText>
        )}
      </View>
      {!!addressPoint && (
        <>
          <Line label="Địa chỉ :" text={addressPoint} />
          <Line label="Vị trí :" text={point.locationPoint} />
          {!!point.note && <Line label="Ghi chú :" text={point.note} />}
          {storeKm === undefined ? (
            <Line
              label="Thông tin lưu trú :"
              text={facts(`Đêm lưu trú : ${count(numberDay)}`, `Ngày ăn : ${count(eatDay)}`)}
            />
          ) : (
            <Line label="Số lượng cửa hàng :" text={String(count(point.numberStore))} />
          )}
          {isFull && storeKm === undefined && <Line label="Chi phí :" text={costs} />}
        </>
      )}
    </View>
  );
}

/**
 * A null or undefined text renders nothing, so the label then stands alone.
 */
const Line = ({ label, text }: { label: string; text: string | null | undefined }) => (
  <AppText style={styles.line}>
    <AppText style={[styles.line, styles.label]}>{`${label} `}</AppText>
    {text}
  </AppText>
);

const styles = StyleSheet.create({
  list: { gap: space.m },
  point: { gap: space.xs },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: space.s },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
  label: { fontWeight: '600' },
});
