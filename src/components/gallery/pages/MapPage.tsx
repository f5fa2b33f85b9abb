/*
 * Shows a map with twelve pins, a line and the coordinates of its centre. PlaceMap reports the
 * centre through onCentre, and the button moves the map through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MapHandle, type Place, PlaceMap } from '@/components/map';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

const me = { latitude: 10.776, longitude: 106.7 };
/**
 * Sine and cosine scatter the pins within 0.004 degrees of latitude and 0.0035 of longitude, the
 * same on each run. Pin 0 lies at 10.776, 106.7035. Even pins pass no colour.
 */
const pins = Array.from({ length: 12 }, (_, index) => ({
  id: index,
  title: `Điện máy Minh Anh ${index + 1}`,
  description: '24 Nguyễn Trãi',
  latitude: me.latitude + Math.sin(index) * 0.004,
  longitude: me.longitude + Math.cos(index * 2) * 0.0035,
  color: index % 2 ? '#2e7d32' : undefined,
}));
const line = pins.slice(0, 4);

export function MapPage() {
  const map = useRef<MapHandle>(null);
  // Starts at me, so the text has coordinates before the first onCentre call.
  const [centre, setCentre] = useState<Place>(me);
  return (
    <View style={{ flex: 1 }}>
      <PlaceMap ref={map} start={me} me={me} pins={pins} line={line} centrePin onCentre={setCentre} />
      <View style={styles.foot}>
        <AppText style={{ flex: 1 }}>{`${centre.latitude.toFixed(5)}, ${centre.longitude.toFixed(5)}`}</AppText>
        <Button title="Vị trí của tôi" icon="location-arrow" onPress={() => map.current?.moveTo(me, 0.005)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.m },
});
