import { shownNumber, typedNumber } from '@/components/number/rules';
import { TYPE } from '../../model/modes';
import type { Trip } from '../../model/trip';
import { ItemInput } from '../../parts/ItemInput';

interface Props {
  trip: Trip;
  onChange: (counts: Trip) => void;
}

/** The nights and the days with meals of a trip whose points have none of their own. An emptied field counts as 0. */
export const TripCounts = ({ trip, onChange }: Props) => (
  <>
    <ItemInput
      titleName="Ngày ăn"
      placeholder="Số ngày bạn ăn uống trong chuyến đi công tác"
      iconName="comment"
      isRequire
      keyboardType="number-pad"
      typeFilter={TYPE.TYPE_LUNCH}
      itemValue={shownNumber(trip.dayValue)}
      onChangeText={(text) => onChange({ dayValue: typedNumber(text) ?? 0 })}
    />
    <ItemInput
      titleName="Số đêm"
      placeholder="số đêm ngủ lại trong chuyến đi công tác"
      iconName="comment"
      isRequire
      keyboardType="number-pad"
      typeFilter={TYPE.TYPE_NIGTH_REST}
      itemValue={shownNumber(trip.nightValue)}
      onChangeText={(text) => onChange({ nightValue: typedNumber(text) ?? 0 })}
    />
  </>
);
