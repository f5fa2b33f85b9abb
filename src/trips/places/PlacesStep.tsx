/*
 * Builds the first step of a trip from an edition, which decides the fields, their order and which
 * of them are required. `usePlaces` supplies the current trip; the fields read it and report
 * changes through `edit`. New days take another way: `changeDays` gets them together with `edit`.
 */
import type { ComponentType } from 'react';
import { FaultPlace } from '@/components/form/fault';
import { told } from '@/core/request/told';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { GetProvinceByShop } from '@/storage/trips/trips';
import type { StepProps } from '../model/context';
import { staysInMonth } from '../parts/limits';
import { StepPage } from '../parts/StepPage';
import { TripDates } from '../parts/TripDates';
import { TripNote } from '../parts/TripNote';
import { isNeeded, type Place, type PlacesEdition } from './editions';
import { AddressField } from './fields/AddressField';
import type { FieldProps } from './fields/field';
import { ProvinceField } from './fields/ProvinceField';
import { ProvinceList } from './fields/ProvinceList';
import { WayField } from './fields/WayField';
import { ViewExistsTrip } from './replace/ViewExistsTrip';
import { mayReplace } from './rules';
import { usePlaces } from './usePlaces';

/**
 * The cast keeps the compiler from reporting a `Place` without an entry, so a new place must be
 * added here by hand.
 */
const fields = {
  provinceFrom: ProvinceField,
  provinceTo: ProvinceField,
  addressFrom: AddressField,
  addressTo: AddressField,
  provinceList: ProvinceList,
  way: WayField,
} as Record<Place, ComponentType<FieldProps>>;

interface Props extends StepProps {
  edition: PlacesEdition;
}

/** The first step of a trip between provinces: when, from where to where, and what for. */
export function PlacesStep({ edition, ...props }: Props) {
  const { trip, edit, changeDays, isChange, fault, busy, leave, goOn } = usePlaces(edition, props);
  const { tripConfig } = props.context.head;
  // These are the trips that this one may replace. The chosen id is kept as text in `tripReplace`,
  // and the choice is locked for a trip being changed if the edition's `replaces` is 'new'.
  const { trips } = props.context;
  // Without `isLockOutMonth` in this item, the trip must stay in its month. A value of 0 lifts
  // that, but only in an edition with `mayLeaveMonth`.
  const { reportItem } = useAppState((state) => state.kpiinfo);
  // Loaded once here and handed to each field, so that both ends of the trip choose from the same
  // result.
  const provinces = useLoaded(() => GetProvinceByShop().catch(told));
  return (
    <FaultPlace value={fault}>
      <StepPage step="places" busy={busy} onBack={leave} onForward={goOn}>
        <TripDates
          trip={trip}
          isFixed={edition.hasFixedDays}
          isChange={isChange}
          isLockOutMonth={!edition.mayLeaveMonth || staysInMonth(reportItem)}
          onChange={(days) => changeDays(days, edit)}
        />
        {edition.places.map((place) => {
          // Several places can share a component, as both provinces do, so the field also gets
          // `place` to tell them apart.
          const Field = fields[place];
          // The place is the key, so an edition must not list the same place twice.
          return (
            <Field
              key={place}
              place={place}
              trip={trip}
              provinces={provinces}
              edition={edition}
              isRequire={isNeeded(edition, place)}
              onChange={edit}
            />
          );
        })}
        {mayReplace(edition, tripConfig, trips) && (
          <ViewExistsTrip
            dataTrips={trips}
            itemTrips={trip}
            isLocked={edition.replaces === 'new' && isChange}
            onTripSelect={(idTrip) => edit({ tripReplace: String(idTrip) })}
          />
        )}
        <TripNote trip={trip} isRequire={isNeeded(edition, 'note')} onChange={edit} />
      </StepPage>
    </FaultPlace>
  );
}
