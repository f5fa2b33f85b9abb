import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { today } from '@/core/format/dates';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { dayOf } from '../model/days';
import { money } from '../parts/NumberFormatView';
import { Fact, Limit } from './Fact';
import { CalculatorBy, type Figures, isWithinProvince, promisedFor, type Rates } from './rates';
import { requestToSend, type TripRequest, type TripRequestRow } from './request';
import type { ViewProps } from './useRequests';

interface Props extends ViewProps {
  rates: Rates;
}

/** The costs of a request that the server has, or of a new one before it is sent. */
export function DetailsView({ requests, rates }: Props) {
  const { row, request, remaining, isSending, send } = requests;
  if (row) return <Told trip={row} figures={promisedFor(row)} remaining={remaining} rates={rates} />;
  if (!request) return null;
  const figures = CalculatorBy(request, rates);
  return (
    <Told trip={request} figures={figures} remaining={remaining} rates={rates}>
      <Button
        title="Gửi đề xuất"
        icon="paper-plane"
        busy={isSending}
        onPress={() => send(requestToSend(request, figures))}
      />
    </Told>
  );
}

interface ToldProps {
  trip: TripRequest | TripRequestRow;
  figures: Figures;
  remaining: number | undefined;
  rates: Rates;
  children?: React.ReactNode;
}

function Told({ trip, figures, remaining, rates: { byProvince }, children }: ToldProps) {
  const { employeeName, employeeCode } = useAppState((state) => state.userinfo);
  const { fill, ink } = filled(useColors().primary);
  const moving = isWithinProvince(trip) ? '(Nội tỉnh)' : 'dự kiến (Ngoại tỉnh)';
  const total = money(figures.supportTotal);
  return (
    <FormScroll contentContainerStyle={styles.view}>
      <Card>
        <Fact title="Tên nhân viên" value={employeeName} />
        <Fact title="Mã nhân viên" value={employeeCode} />
        <Fact
          title="Ngày yêu cầu"
          value={dayOf(('workDate' in trip && trip.workDate) || today()).format('ddd DD MM')}
        />
        <Fact title="Trạng thái" value={trip.status || 'khởi tạo'} />
        <Limit remaining={remaining} />
        <Fact title="Chi phí dự kiến" value={total} />
      </Card>
      <Card>
        <Fact title="Đợt công tác từ ngày" value={dayOf(trip.fromDate).format('ddd DD MMM YY')} />
        <Fact title="Đợt công tác đến ngày" value={dayOf(trip.toDate).format('ddd DD MMM YY')} />
        <Fact title="Số ngày" value={figures.numberDate} />
        <Fact title="Số đêm" value={figures.numberNight} />
        <Fact title="Từ nơi công tác" value={trip.provinceFromVN || 'NONE'} />
        <Fact title="Đến nơi công tác" value={trip.provinceToVN || 'NONE'} />
        <Fact title="Số KM của chuyến đi" value={trip.typeKm || 0} />
        {byProvince && <Fact title="Số lượng người/phòng" value={trip.typePeople || 0} />}
      </Card>
      <Card>
        <Fact title="Trợ cấp khách sạn" value={money(figures.supportHotel)} />
        <Fact title="Trợ cấp ăn uống" value={money(figures.supportRestaurant)} />
        <Fact title={`Trợ cấp di chuyển${byProvince ? ` ${moving}` : ''}`} value={money(figures.supportMove)} />
      </Card>
      <View style={[styles.total, { backgroundColor: fill }]}>
        <AppText style={{ color: ink }}>Tổng trợ cấp</AppText>
        <AppText style={[styles.sum, { color: ink }]}>{total}</AppText>
      </View>
      {children}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  view: { gap: space.m, padding: space.l, paddingTop: 0 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.l,
    borderRadius: radius.m,
  },
  sum: { fontSize: font.large, fontWeight: '700' },
});
