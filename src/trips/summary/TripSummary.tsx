import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { dayOf } from '../model/days';
import type { Trip } from '../model/trip';
import { CostItemView } from '../parts/CostItemView';
import { linesOf } from '../parts/costLines';
import { storeKmOf } from '../parts/distance';
import { money, NumberFormatView } from '../parts/NumberFormatView';
import { provincesOf } from '../parts/names';
import type { SummaryEdition } from './editions';
import { Points } from './Points';

export interface SummaryProps {
  tripResult: Trip;
  /** The server's rates for trips. */
  quotaData?: Parameters<typeof storeKmOf>[0];
}

/** Shows a trip before it is sent: its days, where it begins and ends, and its costs. */
export function TripSummary({ edition, tripResult: trip, quotaData }: SummaryProps & { edition: SummaryEdition }) {
  const { tomato, accent } = useColors();
  const { provinceList = [], fromDate = '', toDate = '' } = trip;
  const { ends, between } = edition;
  const lastStop = trip.addressTo || provinceList.at(-1)?.addressPoint;
  return (
    <>
      {between === 'provinces' && provinceList.length > 0 && (
        <AppText style={[styles.provinces, { color: accent }]}>{provincesOf(trip).join(' - ')}</AppText>
      )}
      {between === 'points' && provinceList.length > 0 && (
        <Points points={provinceList} storeKm={edition.countsStores && storeKmOf(quotaData)} />
      )}
      <Card style={styles.card}>
        <View style={styles.days}>
          <AppText style={styles.day}>{dayOf(fromDate).format('DD MMM')}</AppText>
          <Badge text={`${trip.dayValue ?? 0}N ${trip.nightValue ?? 0}Đ`} color={tomato} />
          <AppText style={styles.day}>{dayOf(toDate).format('DD MMM')}</AppText>
        </View>
        <Way />
        <View style={styles.content}>
          <End province={trip.provinceFrom} address={trip.addressFrom} ends={ends} />
          <Costs trip={trip} edition={edition} />
          <End province={trip.provinceTo} address={lastStop} ends={ends} />
        </View>
      </Card>
    </>
  );
}

/** A line from a hollow dot down to a filled one. */
function Way() {
  const { greylight } = useColors();
  const dot = [styles.dot, { borderColor: greylight }];
  return (
    <View style={styles.way}>
      <View style={dot} />
      <View style={[styles.line, { backgroundColor: greylight }]} />
      <View style={[dot, { backgroundColor: greylight }]} />
    </View>
  );
}

interface EndProps {
  province: string | null | undefined;
  address: string | null | undefined;
  ends: SummaryEdition['ends'];
}

function End({ province, address, ends }: EndProps) {
  const { greylight } = useColors();
  return (
    <View>
      <AppText style={styles.place}>{ends === 'addresses' ? address : province}</AppText>
      {!ends && !!address && <AppText style={[styles.address, { color: greylight }]}>{address}</AppText>}
    </View>
  );
}

function Costs({ trip, edition }: { trip: Trip; edition: SummaryEdition }) {
  const { surface, grayLight, tomato } = useColors();
  const left = Number(trip.moneyLimit ?? 0) - Number(trip.totalSupport ?? 0);
  const rule = <View style={[styles.rule, { backgroundColor: grayLight }]} />;
  return (
    <View style={[styles.costs, { backgroundColor: surface }]}>
      <AppText style={styles.total}>
        {'Tổng chi phí: '}
        <NumberFormatView value={trip.totalSupport} textStyle={styles.total} />
      </AppText>
      {rule}
      {linesOf(edition.costs, trip).map((cost) => (
        <CostItemView key={cost.title + cost.icon} cost={cost} />
      ))}
      {edition.tellsLeft && (
        <>
          {rule}
          <AppText style={[styles.total, { color: readable(tomato, surface) }]}>
            {`Hạn mức còn lại: ${money(left)}`}
          </AppText>
        </>
      )}
    </View>
  );
}

const dot = 10;
const styles = StyleSheet.create({
  provinces: { fontSize: font.title, fontWeight: '700' },
  card: { flexDirection: 'row', paddingHorizontal: space.s },
  days: { justifyContent: 'space-between', alignItems: 'center' },
  day: { fontSize: font.small, fontWeight: '600' },
  way: { width: dot, alignItems: 'center', paddingVertical: space.xs },
  dot: { width: dot, height: dot, borderRadius: radius.round, borderWidth: 2 },
  line: { flex: 1, width: 1 },
  content: { flex: 1, gap: space.m },
  place: { fontWeight: '700' },
  address: { fontSize: font.small },
  costs: { gap: space.xs, padding: space.s, borderRadius: radius.s },
  total: { fontSize: 14, fontWeight: '700' },
  rule: { height: 1, marginVertical: space.xs },
});
