import { shownNumber, typedNumber } from '@/components/number/rules';
import { isValid } from '@/core/format/numbers';
import { alertWarning } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { TYPE } from '../../model/modes';
import type { TripPoint } from '../../model/trip';
import { hasDistance } from '../../parts/distance';
import { ItemInput } from '../../parts/ItemInput';
import { DRIVING, vehicleCode } from '../choices';
import type { PointProps } from './PointCard';

const hotel = {
  column: 'nightRestValue',
  of: 'numberDay',
  type: TYPE.TYPE_NIGTH_REST,
  icon: 'hotel',
  title: (nights: number) => `Chi phí khách sạn (${nights} Đêm)`,
  hint: (_days: number) => 'Tổng tiền khách sạn / nhà nghỉ',
} as const;
const meals = {
  column: 'foodCostPoint',
  of: 'eatDay',
  type: TYPE.TYPE_LUNCH,
  icon: 'utensils',
  title: (days: number) => `Chi phí ăn uống (${days} Ngày)`,
  hint: (days: number) => `Tổng chi phí ăn uống (${days} Ngày)`,
} as const;
const moving = {
  column: 'vehicalValue',
  of: 'eatDay',
  type: TYPE.TYPE_VEHICAL,
  icon: 'car',
  title: (_days: number) => 'Chi phí di chuyển',
  hint: (days: number) => `Tổng chi phí di chuyển (${days} Ngày)`,
} as const;
type Cost = typeof hotel | typeof meals | typeof moving;

interface Props extends PointProps {
  hidesNone?: boolean;
  hotelHint?: string;
}

/** The fields for the costs of a point. A cost appears when its nights or days are known. */
export function PointCosts({ point, points, hidesNone, hotelHint }: Props) {
  const { edition, trip, quota } = points.terms;
  const isDriven = vehicleCode(trip, quota) === DRIVING;
  const isKnown = ({ of }: Cost) => (hidesNone ? Number(point[of]) > 0 : isValid(point[of]));
  const shown = [hotel, meals, moving].filter(
    (cost) => isKnown(cost) && (cost !== moving || !isDriven || hasDistance(point)),
  );
  /** Whether the user can change a cost. The others are paid as they are computed. */
  const isOpen = (cost: Cost) =>
    edition.costs === 'priced' || (cost === moving ? !isDriven : cost === hotel || edition.costs === 'typed');

  const type = (cost: Cost, text: string) => {
    const amount = typedNumber(text);
    const cap = Number(point.maxCostHotel) || 0;
    if (cost === hotel && edition.costs === 'capped' && Number(amount) > cap) {
      return alertWarning(`Chi phí khách sạn phải nhỏ hơn hoặc bằng định mức hỗ trợ ${cap}`);
    }
    points.change(point.id, (now): TripPoint => ({ ...now, [cost.column]: amount }));
  };
  if (!shown.length) return null;
  return (
    <>
      <AppText role="heading" style={{ fontWeight: '700' }}>
        Chi phí
      </AppText>
      {shown.map((cost) => {
        const count = Number(point[cost.of]) || 0;
        return (
          <ItemInput
            key={cost.column}
            titleName={cost.title(count)}
            placeholder={(cost === hotel && hotelHint) || cost.hint(count)}
            iconName={cost.icon}
            isRequire
            keyboardType="numeric"
            editable={isOpen(cost)}
            typeFilter={cost.type}
            itemValue={shownNumber(point[cost.column])}
            onChangeText={(text) => type(cost, text)}
          />
        );
      })}
    </>
  );
}
