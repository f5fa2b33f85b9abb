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
  /** Hears of both ends of the way, and of its length in metres; a length that belongs to other ends is null. */
  onChange: (way: Trip) => void;
}

export interface StopProps extends WayProps {
  /** How often each end was chosen: tells late answers, also those for a map that was closed meanwhile. */
  choices: RefObject<Record<End, number>>;
}

/** The ends of a way while they are chosen, one after the other; `show` brings a place into view. */
export function useStops({ dataProvince, itemTrips, onChange, choices }: StopProps, show: MapHandle['moveTo']) {
  const [end, setEnd] = useState<End>('start');
  /** As they were pressed: stores may share an address. */
  const [pressed, setPressed] = useState<Partial<Record<End, Stop>>>({});
  const stopAt = (which: End) => pressed[which] ?? stopOf(itemTrips, which, dataProvince);
  const stop = stopAt(end);
  /** The one that was pressed, or that of the store. */
  const [ofChips, setOfChips] = useState<ProvinceItem>();
  const isOfStop = ({ provinceCode }: ProvinceItem) => provinceKey(provinceCode) === provinceKey(stop?.provinceCode);
  const province = ofChips ?? dataProvince.find(isOfStop);
  const [isLooking, setIsLooking] = useState(false);
  const [isComputing, run] = useBusy();

  const choose = async (store: ProvinceShopRow) => {
    const own = ++choices.current[end];
    setIsLooking(true);
    const place = await findPlace(store).catch((error: Error) => error);
    // Another one was chosen meanwhile.
    if (own !== choices.current[end]) return;
    // A way that was asked for meanwhile leads to the old place.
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
      if (only && stores.length === 1) return only.address === stop?.address ? undefined : choose(only);
      const store = await ListShop(stores, stop);
      if (store) await choose(store);
    },
    computeWay: () =>
      run(async () => {
        const { locationStart, locationEnd } = itemTrips;
        if (!locationStart || !locationEnd) return alertNotify('Vui lòng nhập đủ vị trí điểm đến trước khi xác nhận');
        const asked = { ...choices.current };
        const legs = await findLegs({ locationStart, locationEnd, vehicle: DRIVING });
        // What was chosen meanwhile has another way.
        const isSame = asked.start === choices.current.start && asked.end === choices.current.end;
        if (!legs || !isSame) return;
        onChange({ kmValue: legs[0]?.distance.value, movingSteps: legs });
        const whole = viewOf(lineOf(legs));
        if (whole) show(whole.middle, whole.span);
      }),
  };
}
