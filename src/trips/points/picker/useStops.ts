import { type RefObject, useState } from 'react';
import type { MapHandle } from '@/components/map';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import type { ProvinceItem, ProvinceShopRow } from '@/storage/trips/trips';
import { notFound } from '@/stores/address/useAddressSearch';
import { provinceKey } from '../../model/address';
import type { Trip } from '../../model/trip';
import { DRIVING } from '../choices';
import { findLegs, lineOf, viewOf } from '../route/legs';
import { ListShop } from './ListShop';
import { type End, findPlace, placeOf, type Stop, stopOf, storeOfProvince, storesOf, withStop } from './stores';

export interface WayProps {
  dataProvince: readonly ProvinceItem[];
  itemTrips: Trip;
  /** Gets a new start or end, or the computed route. A stop at another position removes the route. */
  onChange: (way: Trip) => void;
}

export interface StopProps extends WayProps {
  /** Counts the choices of each stop. This shows which answers come too late, even if the map was closed meanwhile. */
  choices: RefObject<Record<End, number>>;
}

/** The state of the map on which the user chooses the start and the end of a trip. `show` moves the map to a place. */
export function useStops({ dataProvince, itemTrips, onChange, choices }: StopProps, show: MapHandle['moveTo']) {
  const [end, setEnd] = useState<End>('start');
  /** The stores that the user chose. The trip's record can't tell stores with the same address apart. */
  const [pressed, setPressed] = useState<Partial<Record<End, Stop>>>({});
  const stopAt = (which: End) => pressed[which] ?? stopOf(itemTrips, which, dataProvince);
  const stop = stopAt(end);
  /** The province that the user chose. Until then, the province of the store counts. */
  const [ofChips, setOfChips] = useState<ProvinceItem>();
  const isOfStop = ({ provinceCode }: ProvinceItem) => provinceKey(provinceCode) === provinceKey(stop?.provinceCode);
  const province = ofChips ?? dataProvince.find(isOfStop);
  const [isLooking, setIsLooking] = useState(false);
  const [isComputing, run] = useBusy();

  const choose = async (store: ProvinceShopRow) => {
    const own = ++choices.current[end];
    setIsLooking(true);
    const place = await findPlace(store).catch((error: Error) => error);
    // Another store was chosen meanwhile.
    if (own !== choices.current[end]) return;
    // A route that was requested meanwhile leads to the old place, so it must be ignored.
    choices.current[end]++;
    setIsLooking(false);
    if (place instanceof Error) return alertError(place.message);
    setPressed((now) => ({ ...now, [end]: { ...store, ...place } }));
    onChange(withStop(itemTrips, end, store, place));
    if (place) show(place);
    else alertNotify(notFound);
  };

  return {
    end,
    stop,
    stopAt,
    province,
    isLooking,
    isComputing,
    turnTo(next: End) {
      setEnd(next);
      setOfChips(undefined);
      const place = placeOf(stopAt(next) ?? {});
      if (place) show(place);
    },
    chooseProvince(next: ProvinceItem) {
      setOfChips(next);
      const store = storeOfProvince(next);
      if (store) void choose(store);
    },
    async chooseDistrict(code: ProvinceShopRow['districtCode']) {
      const stores = storesOf(province).filter(({ districtCode }) => districtCode === code);
      const [only] = stores;
      if (only && stores.length === 1) {
        // Several stores may have no address.
        const isChosen = only.address === stop?.address && only.shopName === stop?.shopName;
        return isChosen ? undefined : choose(only);
      }
      const store = await ListShop(stores, stop);
      if (store) await choose(store);
    },
    computeWay: () =>
      run(async () => {
        const { locationStart, locationEnd } = itemTrips;
        if (!locationStart || !locationEnd) return alertNotify('Vui lòng nhập đủ vị trí điểm đến trước khi xác nhận');
        const asked = { ...choices.current };
        const legs = await findLegs({ locationStart, locationEnd, vehicle: DRIVING });
        // If another store was chosen meanwhile, the route is wrong.
        const isSame = asked.start === choices.current.start && asked.end === choices.current.end;
        if (!legs || !isSame) return;
        onChange({ kmValue: legs[0]?.distance.value, movingSteps: legs });
        const whole = viewOf(lineOf(legs));
        if (whole) show(whole.middle, whole.span);
      }),
  };
}
