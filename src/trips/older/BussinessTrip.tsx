import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Icon } from '@/components/icon/Icon';
import { type MapHandle, PlaceMap } from '@/components/map';
import { useWayBack } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { city } from '@/stores/map/places';
import { useMe } from '@/stores/map/useMe';
import { radius, shadow, space, touch } from '@/Themes/tokens';
import { positionIn } from '../model/address';
import { useRequests } from './useRequests';
import { views } from './views';

/** The part of the map that is shown around a place, in degrees. */
const around = 0.005;

/** Shows trip requests on a panel over a map: the earlier ones, or a new one with its costs. */
export function BussinessTrip({ navigation }: ScreenProps) {
  const { backgroundContent, greylight } = useColors();
  const insets = useSafeAreaInsets();
  const requests = useRequests(navigation);
  const { view, back } = requests;
  const map = useRef<MapHandle>(null);
  const { me, goToMe } = useMe(map);
  const [isMapOnly, setIsMapOnly] = useState(false);
  useEffect(() => {
    if (me && !isMapOnly) map.current?.moveTo(me, around);
  }, [me, isMapOnly]);
  useWayBack(isMapOnly || view !== 'history', () => (isMapOnly ? setIsMapOnly(false) : back()));

  const showOnMap = (position: string) => {
    setIsMapOnly(true);
    const place = positionIn(position);
    if (place) map.current?.moveTo(place, around);
  };
  const Shown = views[view];
  const top = insets.top + space.s;
  const bottom = insets.bottom + space.l;
  return (
    <View style={styles.screen}>
      <PlaceMap ref={map} start={me ?? city} span={around} me={me} centrePin />
      <View style={[styles.control, { top, left: space.l }]}>
        <ButtonAction iconName="arrow-back" onPress={requests.close} />
      </View>
      <View style={[styles.control, { bottom, left: space.l }]}>
        <ButtonAction iconName="briefcase" onPress={() => setIsMapOnly(false)} />
      </View>
      <View style={[styles.control, { bottom, right: space.l }]}>
        <ButtonAction iconName="locate" onPress={goToMe} />
      </View>
      <View
        style={[
          styles.panel,
          { top: top + touch + space.s, paddingBottom: insets.bottom, backgroundColor: backgroundContent },
          isMapOnly && { display: 'none' },
        ]}
      >
        {view !== 'history' && (
          <Press onPress={back} style={styles.head}>
            <Icon name="angle-left" size={20} color={greylight} />
            <AppText style={styles.title}>Chi tiết công tác phí</AppText>
          </Press>
        )}
        <Shown requests={requests} onMap={showOnMap} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  control: { position: 'absolute' },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: shadow.raised,
    overflow: 'hidden',
  },
  head: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
  title: { fontWeight: '700' },
});
