import L from 'leaflet';
import 'leaflet/dist/leaflet.css';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import type { Palette } from '@/Themes/palettes';
import { CentrePin } from './CentrePin';
import { pinShape } from './pinShape';
import { type MapProps, type Pin, type Place, usualPin, usualSpan } from './types';

const at = ({ latitude, longitude }: Place): L.LatLngTuple => [latitude, longitude];
const around = ({ latitude, longitude }: Place, span: number) =>
  L.latLngBounds([latitude - span / 2, longitude - span / 2], [latitude + span / 2, longitude + span / 2]);

export default function LeafletMap({
  ref,
  start,
  span = usualSpan,
  pins,
  line,
  me,
  centrePin,
  onPin,
  onCentre,
}: MapProps) {
  const colors = useColors();
  const box = useRef<HTMLDivElement>(null);
  const map = useRef<L.Map>(null);

  const centred = useEffectEvent(({ lat, lng }: L.LatLng) => onCentre?.({ latitude: lat, longitude: lng }));
  const pressed = useEffectEvent((id: Pin['id']) => onPin?.(id));
  const firstView = useEffectEvent(() => around(start, span));

  useImperativeHandle(ref, () => ({
    moveTo: (place, to = span) => map.current?.flyToBounds(around(place, to), { duration: 0.4 }),
  }));

  useEffect(() => {
    if (!box.current) return;
    const view = L.map(box.current, { zoomControl: false, attributionControl: false, zoomSnap: 0.1 });
    view.fitBounds(firstView());
    view.on('moveend', () => centred(view.getCenter()));
    const tiles = process.env.EXPO_PUBLIC_TILES;
    if (tiles) L.tileLayer(tiles).addTo(view);
    const size = new ResizeObserver(() => view.invalidateSize());
    size.observe(box.current);
    map.current = view;
    return () => {
      size.disconnect();
      view.remove();
    };
  }, []);

  const isShownHere = !onPin;
  useEffect(() => {
    if (!map.current) return;
    const layer = L.layerGroup().addTo(map.current);
    if (line) L.polyline(line.map(at), { color: colors.accent, weight: 4 }).addTo(layer);
    if (me) L.circleMarker(at(me), ownPosition(colors)).addTo(layer);
    for (const pin of pins ?? []) {
      const shown = marker(pin).on('click', () => pressed(pin.id));
      if (isShownHere) bindTexts(shown, pin);
      shown.addTo(layer);
    }
    return () => {
      layer.remove();
    };
  }, [pins, line, me, colors, isShownHere]);

  return (
    <View style={styles.map}>
      <div ref={box} style={{ flex: 1, zIndex: 0, background: ground(colors) }} />
      {centrePin && <CentrePin />}
    </View>
  );
}

/** A plain grid under the pins, visible where no map tiles have loaded. */
const ground = ({ surface, grayLight }: Palette) =>
  `repeating-linear-gradient(0deg, ${grayLight} 0 1px, transparent 1px 48px),
  repeating-linear-gradient(90deg, ${grayLight} 0 1px, transparent 1px 48px), ${surface}`;

const ownPosition = ({ blue, white }: Palette): L.CircleMarkerOptions => ({
  radius: 8,
  color: white,
  weight: 3,
  fillColor: blue,
  fillOpacity: 1,
});

function marker({ title, color = usualPin, ...place }: Pin) {
  const icon = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  icon.setAttribute('viewBox', '0 0 28 36');
  icon.innerHTML = `<path d="${pinShape}" stroke="#fff" stroke-width="1.5"/><circle cx="14" cy="13" r="5" fill="#fff"/>`;
  icon.firstElementChild?.setAttribute('fill', color);
  return L.marker(at(place), {
    title,
    alt: title,
    icon: L.divIcon({ html: icon as unknown as HTMLElement, className: '', iconSize: [30, 39], iconAnchor: [15, 38] }),
  });
}

function bindTexts(shown: L.Marker, { title, description }: Pin) {
  if (!title) return;
  const text = document.createElement('div');
  text.append(Object.assign(document.createElement('b'), { textContent: title }));
  if (description) text.append(document.createElement('br'), description);
  shown.bindPopup(text, { closeButton: false, offset: [0, -30] });
}

const styles = StyleSheet.create({ map: { flex: 1 } });
