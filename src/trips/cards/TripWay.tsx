import { StyleSheet } from 'react-native';
import { isOn, listIn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { font } from '@/Themes/tokens';
import { provinceByAddress } from '../model/address';
import type { TripPoint } from '../model/trip';
import { storeKmOf } from '../parts/distance';
import { ItemView } from '../parts/ItemView';
import { provincesOf } from '../parts/names';
import { TripPointsHeader } from '../parts/TripPointsHeader';
import type { CardEdition } from './editions';

interface Props {
  trip: BusinessTripRow;
  countsStores: CardEdition['countsStores'];
}

/** Shows the stops of a trip: its points, its provinces, or only where it begins and ends. */
export function TripWay({ trip, countsStores }: Props) {
  const points = listIn<TripPoint>(trip.provinceList) ?? [];
  const isOverPoints = isOn(trip.isUsePoint) && points.length > 0;
  if (!isOverPoints && countsStores) return null;
  const stops = provincesOf(trip, countsStores ? 'numberStore' : 'numberDay');
  const start = isOverPoints ? [provinceByAddress(trip.addressStart ?? '').province.trim()] : [];
  const way = [...start, ...stops].join(' - ') || phrase`${trip.provinceFromVN} - ${trip.provinceToVN}`;
  return (
    <>
      {isOverPoints && (
        <TripPointsHeader isFull points={points} storeKm={countsStores && storeKmOf(recordIn(trip.quotaData))} />
      )}
      <ItemView iconName="plane-departure" value={way} styleView={styles.way} />
    </>
  );
}

const styles = StyleSheet.create({ way: { fontSize: font.body, fontWeight: '700' } });
