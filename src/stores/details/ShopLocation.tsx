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

/** The span of the map in degrees, at which the street of a store can be seen. */
const street = 0.005;

/** The position of a store on a map. If the store has none, the map moves to the phone's position. */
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
