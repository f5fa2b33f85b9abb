import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { ButtonAction } from '@/components/form/ButtonAction';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { type MapHandle, PlaceMap } from '@/components/map';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { city } from '@/stores/map/places';
import { useMe } from '@/stores/map/useMe';
import { space } from '@/Themes/tokens';
import { lineOf } from '../route/legs';
import { StopInfo } from './StopInfo';
import { districtsOf, type End, ends, placeOf, storesOf } from './stores';
import { type StopProps, useStops } from './useStops';

interface Props extends StopProps {
  isOpen: boolean;
  closeModal: () => void;
}

/** The map on which the user chooses stores as the start and the end of a trip. */
export const ViewMapLocation = ({ isOpen, closeModal, ...way }: Props) => (
  <AppModal visible={isOpen} onClose={closeModal}>
    <HeaderCustom title="Vị trí điểm đi,điểm đến" leftFunc={closeModal} />
    <StopMap {...way} />
  </AppModal>
);

const both: End[] = ['start', 'end'];
/** The most provinces that are offered, and the most districts of a province. */
const offered = 5;
/** The part of the map that is shown around a stop, in degrees. */
const around = 0.09;

function StopMap(way: StopProps) {
  const colors = useColors();
  const map = useRef<MapHandle>(null);
  const { me, goToMe } = useMe(map);
  const stops = useStops(way, (place, span = around) => map.current?.moveTo(place, span));
  const { stop, province } = stops;
  const pins = both.flatMap((end) => {
    const place = placeOf(stops.stopAt(end) ?? {});
    return place
      ? [{ ...place, id: end, title: ends[end].title, color: colors[end === 'start' ? 'success' : 'danger'] }]
      : [];
  });
  const [first] = pins;
  const isEmpty = !first;
  useEffect(() => {
    if (me && isEmpty) map.current?.moveTo(me, around);
  }, [me, isEmpty]);

  const provinces = way.dataProvince.filter((one) => storesOf(one).length).slice(0, offered);
  const stores = storesOf(province);
  const districts = districtsOf(stores).map(({ districtCode, district }) => ({
    id: districtCode,
    name: district,
    count: stores.filter((store) => store.districtCode === districtCode).length,
  }));
  return (
    <>
      <View style={[styles.choices, { backgroundColor: colors.light }]}>
        <View style={styles.ends}>
          {both.map((end) => (
            <Button
              key={end}
              title={ends[end].title}
              chosen={end === stops.end}
              onPress={() => stops.turnTo(end)}
              style={styles.end}
            />
          ))}
        </View>
        <ChipBar
          chips={provinces.map((one) => ({ id: one.provinceCode, name: one.itemName, one }))}
          chosen={province ? [province.provinceCode] : []}
          onPress={({ one }) => stops.chooseProvince(one)}
        />
        {districts.length > 0 && (
          <ChipBar
            chips={districts.slice(0, offered)}
            chosen={stop?.districtCode ? [stop.districtCode] : []}
            onPress={({ id }) => void stops.chooseDistrict(id)}
          />
        )}
      </View>
      <View style={styles.map}>
        <PlaceMap
          ref={map}
          start={first ?? me ?? city}
          span={around}
          pins={pins}
          line={lineOf(way.itemTrips.movingSteps ?? [])}
          me={me}
        />
        <View style={styles.me}>
          <ButtonAction iconName="locate" onPress={goToMe} />
        </View>
      </View>
      <View style={styles.foot}>
        <StopInfo stop={stop} isLooking={stops.isLooking} kmValue={way.itemTrips.kmValue} />
        <Button icon="route" title="Tính quãng đường di chuyển" busy={stops.isComputing} onPress={stops.computeWay} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { paddingTop: space.m },
  ends: { flexDirection: 'row', gap: space.s, paddingHorizontal: space.l },
  end: { flex: 1 },
  map: { flex: 1 },
  me: { position: 'absolute', top: space.s, right: space.s },
  foot: { padding: space.l, gap: space.m },
});
