import { shownNumber, typedNumber } from '@/components/number/rules';
import { pickOne } from '@/components/pick/PickSheet';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { PlannedStoreRow } from '@/storage/plans/WorkingPlanAPI';
import { TYPE } from '../../model/modes';
import { hasDistance, kmWithStores, storeKmOf } from '../../parts/distance';
import { ItemInput } from '../../parts/ItemInput';
import { PointCard, PointNote, type PointProps } from './PointCard';

/** The fields of a point with its number of stores. Nights and meals are entered for the whole trip. */
export function ItemTripPointBellun({ point, points }: PointProps) {
  const { success } = useColors();
  const { quota } = points.terms;
  const km = kmWithStores(point, storeKmOf(quota));
  return (
    <PointCard
      point={point}
      points={points}
      hasWay
      addressColor={point.locationPoint ? success : undefined}
      above={isOn(quota.isUsePlanSystem) && <PlannedStores point={point} points={points} />}
    >
      {hasDistance(point) && <AppText>{`Tổng khoảng cách tạm tính : ${km} km`}</AppText>}
      <ItemInput
        titleName="Số lượng cửa hàng"
        placeholder="Tổng số lượng cửa hàng sẽ đi tại điểm đến"
        iconName="store"
        isRequire
        keyboardType="numeric"
        typeFilter={TYPE.TYPE_STORE}
        itemValue={shownNumber(point.numberStore)}
        onChangeText={(text) => points.change(point.id, (now) => ({ ...now, numberStore: typedNumber(text) }))}
      />
      <PointNote point={point} points={points} />
    </PointCard>
  );
}

/** A button that sets the point to one of the stores that are planned for the trip's days. */
function PlannedStores({ point, points }: PointProps) {
  const { data: rows = [], isLoading, hasFailed, reload } = points.planned;
  const choose = async () => {
    if (hasFailed) return reload();
    const stores = rows.map((row, id) => ({ ...row, id }));
    const store = await pickOne({ title: 'Cửa hàng', rows: stores, id: 'id', name: 'shopName', note: 'address' });
    if (store) points.change(point.id, (now) => ({ ...now, ...placeOf(store) }));
  };
  return (
    <Button
      kind="quiet"
      icon="store"
      title={`Mở danh sách shop (${rows.length})`}
      busy={isLoading}
      disabled={!rows.length && !hasFailed}
      onPress={choose}
    />
  );
}

const placeOf = ({ address, district, province, latitude, longitude }: PlannedStoreRow) => ({
  addressPoint: address,
  locationPoint: Number(latitude) && Number(longitude) ? `${latitude},${longitude}` : null,
  provinceName: province,
  district,
});
