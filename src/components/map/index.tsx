import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import MapView, { Marker, Polyline } from 'react-native-maps';
import { useColors } from '@/core/state/store';
import { CentrePin } from './CentrePin';
import { type MapProps, type Place, usualPin, usualSpan } from './types';

export type { MapHandle, Pin, Place } from './types';

const region = (place: Place, span: number) => ({
  latitude: place.latitude,
  longitude: place.longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

export function PlaceMap({ ref, start, span = usualSpan, pins = [], line, me, centrePin, onPin, onCentre }: MapProps) {
  const { accent } = useColors();
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    moveTo: (place, to = span) => map.current?.animateToRegion(region(place, to), 400),
  }));
  return (
    <View style={styles.map}>
      <MapView
        ref={map}
        style={styles.map}
        initialRegion={region(start, span)}
        showsUserLocation={!!me}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        onRegionChangeComplete={({ latitude, longitude }) => onCentre?.({ latitude, longitude })}
      >
        {pins.map((pin) => (
          <Marker
            key={pin.id}
            coordinate={pin}
            accessibilityLabel={pin.title}
            title={onPin ? undefined : pin.title}
            description={onPin ? undefined : pin.description}
            pinColor={pin.color ?? usualPin}
            onPress={() => onPin?.(pin.id)}
          />
        ))}
        {line && <Polyline coordinates={[...line]} strokeColor={accent} strokeWidth={4} />}
      </MapView>
      {centrePin && <CentrePin />}
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
