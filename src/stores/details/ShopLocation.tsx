import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { type MapHandle, PlaceMap } from '@/components/map';
import { useColors } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { DEFAULT_COLOR } from '@/editions/config';
import { space } from '@/Themes/tokens';
import { city, pinsOf, regionAround } from '../map/places';
import { useMe } from '../map/useMe';

/** Degrees around a store that show its street. */
const street = 0.005;

/** Where a store stands; without a position of its own the map goes to the phone. */
export function ShopLocation({ store }: { store: Partial<ShopInfo> }) {
  const map = useRef<MapHandle>(null);
  const { me, goToMe } = useMe(map);
  const colors = useColors();
  const place = regionAround([store])?.middle;
  const isPlaced = !!place;
  useEffect(() => {
    if (me && !isPlaced) map.current?.moveTo(me);
  }, [me, isPlaced]);
  return (
    <>
      <PlaceMap ref={map} start={place ?? me ?? city} span={street} pins={place && pinsOf([store], colors)} me={me} />
      <View style={styles.me}>
        <ButtonAction iconName="locate" iconColor={DEFAULT_COLOR} onPress={goToMe} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ me: { position: 'absolute', top: space.s, right: space.s } });
