import { isOn, recordIn } from '@/core/format/read';
import { alertNotify } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import type { StepProps } from '../model/context';
import type { Trip, TripPoint } from '../model/trip';
import { useFirstStep } from '../parts/useFirstStep';
import { firstChoices } from './choices';
import type { Terms } from './costs';
import type { PointEdition, PointQuota } from './editions';
import { settled } from './points';
import { findLegs } from './route/legs';
import { usePlannedStores } from './usePlannedStores';
import { isSameWay, routeRequest, withRoute } from './way';

export type TripPoints = ReturnType<typeof useTripPoints>;

/** The state of the first step for a trip with points, including the route between them. */
export function useTripPoints(props: StepProps, edition: PointEdition) {
  const quota = recordIn<PointQuota>(props.context.head.quotaData) ?? {};
  const termsOf = (trip: Trip): Terms => ({ trip, quota, edition });
  const step = useFirstStep(props, (stored) => {
    const trip = { ...stored, ...firstChoices(stored, quota) };
    return { ...trip, ...settled({}, termsOf(trip)) };
  });
  const planned = usePlannedStores(step.trip, edition.costs === 'ofTrip' && isOn(quota.isUsePlanSystem));
  const [isComputing, run] = useBusy();
  const termsNow = () => termsOf(step.tripNow());
  const edit = (values: Trip) => step.edit(settled(values, termsNow()));

  return {
    ...step,
    terms: termsOf(step.trip),
    termsNow,
    edit,
    /** Changes a point. `make` gets its latest entries. */
    change(id: TripPoint['id'], make: (point: TripPoint, terms: Terms) => TripPoint) {
      const terms = termsNow();
      edit({ provinceList: terms.trip.provinceList?.map((point) => (point.id === id ? make(point, terms) : point)) });
    },
    /** The stores that can be chosen as points. */
    planned,
    isComputing,
    computeWay: () =>
      run(async () => {
        const asked = termsNow();
        const request = routeRequest(asked);
        if (!request) return alertNotify('Vui lòng nhập đủ vị trí điểm đến trước khi xác nhận');
        const legs = await findLegs(request, asked.trip.provinceList?.length);
        const now = termsNow();
        // The user may have changed the route meanwhile.
        if (legs && isSameWay(asked, now)) edit(withRoute(legs, now));
      }),
  };
}
