import { useState } from 'react';
import { typedNumber } from '@/components/number/rules';
import { confirm } from '@/core/overlay/dialogs';
import { TYPE } from '../../model/modes';
import { ItemInput } from '../../parts/ItemInput';
import { isBegun, withCount } from '../points';
import type { TripPoints } from '../useTripPoints';

/** Why so many points should not be there without a question. */
function doubtsAbout(points: readonly { id?: number }[], count: number): string | undefined {
  if (count > 5) return 'Số chặng đường lớn hơn 5, bạn có chắc muốn tạo ?';
  const lost = points.filter((point) => Number(point.id) >= count && isBegun(point));
  return lost.length ? `Thông tin đã nhập của ${lost.length} điểm sẽ mất, bạn có chắc muốn bớt ?` : undefined;
}

/** How many points a trip has: counts once it is confirmed. */
export function PointCount({ points: { trip, termsNow, edit } }: { points: TripPoints }) {
  const [text, setText] = useState(() => String(trip.provinceList?.length || ''));
  const apply = async () => {
    const known = termsNow().trip.provinceList ?? [];
    const count = typedNumber(text) ?? 0;
    if (count === known.length) return;
    const doubts = doubtsAbout(known, count);
    if (doubts && !(await confirm('Chú ý', doubts, 'Ok', 'Huỷ'))) return;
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
