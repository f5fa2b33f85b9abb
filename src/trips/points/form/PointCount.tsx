import { useState } from 'react';
import { typedNumber } from '@/components/number/rules';
import { confirm } from '@/core/overlay/dialogs';
import { TYPE } from '../../model/modes';
import { ItemInput } from '../../parts/ItemInput';
import { doubtsAbout, withCount } from '../points';
import type { TripPoints } from '../useTripPoints';

/** The field for the number of points. It takes effect when the user confirms it. */
export function PointCount({ points: { trip, termsNow, edit } }: { points: TripPoints }) {
  const [text, setText] = useState(() => String(trip.provinceList?.length || ''));
  const apply = async () => {
    const known = termsNow().trip.provinceList ?? [];
    const count = typedNumber(text) ?? 0;
    if (count === known.length) return;
    for (const doubt of doubtsAbout(known, count)) {
      if (!(await confirm('Chú ý', doubt, 'Ok', 'Huỷ'))) return;
    }
    edit({ provinceList: withCount(termsNow().trip.provinceList ?? [], count) });
  };
  return (
    <ItemInput
      titleName="Số điểm đến"
      placeholder="Tổng số điểm đến"
      iconName="comment"
      isRequire
      keyboardType="number-pad"
      typeFilter={TYPE.TYPE_NUM_POINTS}
      itemValue={text}
      maxValue={99}
      onChangeText={setText}
      iconRightName="check"
      onActionRight={() => void apply()}
    />
  );
}
