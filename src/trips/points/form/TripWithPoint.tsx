import { useState } from 'react';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { isOn } from '@/core/format/read';
import { alertWarning } from '@/core/overlay/dialogs';
import { Labelled } from '@/inputs/Labelled';
import {
  advanceOf,
  advanceTypesOf,
  chosenVehicles,
  takesSeveral,
  vehiclesOf,
  withAdvance,
  withVehicle,
} from '../choices';
import type { TripPoints } from '../useTripPoints';
import { PointCount } from './PointCount';
import { ViewCreatePoint } from './ViewCreatePoint';
import { WayPanel } from './WayPanel';

/** The fields for the number of points, the advance type and the vehicle, and the details of all points. */
export function TripWithPoint({ points }: { points: TripPoints }) {
  const { trip, edit, showFault } = points;
  const { quota } = points.terms;
  const [isOpen, setIsOpen] = useState(false);
  const types = advanceTypesOf(quota);
  const vehicles = vehiclesOf(quota);
  const chosen = chosenVehicles(trip, quota);

  const open = () => {
    const needsVehicle = vehicles.length > 0 && !isOn(quota.isVehicleEmpty);
    if (needsVehicle && !chosen.length) return alertWarning('Vui lòng chọn phương tiện!');
    if (!trip.locationStart) {
      alertWarning('Vui lòng nhập địa chỉ bắt đầu xuất phát!');
      return showFault({ field: 'addressFrom' });
    }
    if (trip.isUpdateAdvance) edit({ isUpdateAdvance: 0 });
    setIsOpen(true);
  };
  return (
    <>
      <PointCount points={points} />
      {types.length > 0 && (
        <MutipleItemSelected
          dataItems={types}
          titleName={quota.titleList}
          isRequire
          isFilter={types.length > 5}
          defaultValue={advanceOf(trip)?.itemName}
          onItemChoose={(type) => edit(withAdvance(trip, type))}
        />
      )}
      {vehicles.length > 0 && (
        <MutipleItemSelected
          dataItems={vehicles}
          titleName="Phương tiện"
          isRequire
          isFilter={vehicles.length > 5}
          isViewMulti={takesSeveral(quota)}
          defaultValue={takesSeveral(quota) ? chosen : chosen[0]?.itemName}
          onItemChoose={(vehicle) => edit(withVehicle(trip, vehicle, quota))}
        />
      )}
      {!!trip.provinceList?.length && (
        <Labelled name="provinceList">
          <WayPanel terms={points.terms} onPress={open} />
        </Labelled>
      )}
      <ViewCreatePoint points={points} isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
