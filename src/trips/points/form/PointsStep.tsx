import { FaultPlace } from '@/components/form/fault';
import { useAppState, useColors } from '@/core/state/store';
import { Labelled } from '@/inputs/Labelled';
import { AutoCompleteAddress } from '@/stores/address/AutoCompleteAddress';
import { provinceByAddress } from '../../model/address';
import type { StepProps } from '../../model/context';
import { staysInMonth } from '../../parts/limits';
import { StepPage } from '../../parts/StepPage';
import { TripDates } from '../../parts/TripDates';
import { TripNote } from '../../parts/TripNote';
import type { PointEdition } from '../editions';
import { settingsIn } from '../rules';
import { useTripPoints } from '../useTripPoints';
import { TripCounts } from './TripCounts';
import { TripWithPoint } from './TripWithPoint';
import { useForward } from './useForward';

interface Props extends StepProps {
  edition: PointEdition;
}

/** The first step of a trip that leads over points. */
export function PointsStep({ edition, ...props }: Props) {
  const settings = settingsIn(useAppState((state) => state.kpiinfo.reportItem));
  const { grayLight } = useColors();
  const points = useTripPoints(props, edition);
  const { trip, edit, changeDays, fault, busy, isChange, leave } = points;
  const goOn = useForward(points, settings, props.context.head.tripConfig);
  const chooseStart = (addressFrom: string, _: unknown, locationStart: string) => {
    const { province: provinceFrom, district: districtFrom } = provinceByAddress(addressFrom);
    edit({ addressFrom, locationStart, provinceFrom, districtFrom });
  };
  return (
    <FaultPlace value={fault}>
      <StepPage step="places" busy={busy} onBack={leave} onForward={goOn}>
        <TripDates
          trip={trip}
          isChange={isChange}
          isLockOutMonth={staysInMonth(settings)}
          onChange={(days) => changeDays(days, edit)}
        />
        <Labelled name="addressFrom">
          <AutoCompleteAddress
            titleName="Địa chỉ điểm đi"
            placeholder="Địa chỉ bắt đầu xuất phát"
            iconName="map-marker-alt"
            isRequire
            borderInputColor={grayLight}
            itemValue={trip.addressFrom}
            onChooseItem={chooseStart}
          />
        </Labelled>
        <TripWithPoint points={points} />
        {edition.costs === 'ofTrip' && <TripCounts trip={trip} onChange={edit} />}
        <TripNote trip={trip} isRequire onChange={edit} />
      </StepPage>
    </FaultPlace>
  );
}
