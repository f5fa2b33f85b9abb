import { act, renderHook } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import type { ProvinceItem } from '@/storage/trips/trips';
import type { Trip } from '../../model/trip';
import { useStops } from './useStops';

const province: ProvinceItem = {
  provinceCode: '75',
  itemName: 'Đồng Nai',
  dataByProvince: JSON.stringify([{ shopName: 'Biên Hoà', address: '30 Đồng Khởi, Biên Hoà' }]),
};
const answers: Record<string, object> = {
  geoaddress: { results: [{ geometry: { location: { lat: 10.9, lng: 106.8 } } }] },
  distanceaddress: { routes: [{ legs: [{ distance: { value: 12_500, text: '12.5 km' } }] }] },
};

/** The map of a trip that begins and ends somewhere. */
const opened = (dataProvince: ProvinceItem[]) =>
  renderHook(() => {
    const [trip, setTrip] = useState<Trip>({ locationStart: '10.7,106.7 ', locationEnd: '10.8,106.7 ' });
    const onChange = (way: Trip) => setTrip((now) => ({ ...now, ...way }));
    const choices = useRef({ start: 0, end: 0 });
    return { trip, stops: useStops({ dataProvince, itemTrips: trip, onChange, choices }, () => undefined) };
  });

test('a route that was requested before a new stop was found is ignored', async () => {
  const waiting: Record<string, () => void> = {};
  globalThis.fetch = (address) =>
    new Promise((resolve) => {
      const name = String(address).split('/').at(-1) ?? '';
      waiting[name] = () => resolve(Response.json({ statusCode: 200, content: JSON.stringify(answers[name]) }));
    });
  const { result } = await opened([province]);
  const answer = (name: string) => act(async () => waiting[name]?.());
  await act(async () => result.current.stops.chooseProvince(province));
  await act(async () => void result.current.stops.computeWay());
  await answer('geoaddress');
  await answer('distanceaddress');
  expect(result.current.trip).toMatchObject({ locationStart: '10.9,106.8 ', kmValue: null });
  await act(async () => void result.current.stops.computeWay());
  await answer('distanceaddress');
  expect(result.current.trip.kmValue).toBe(12_500);
});

test('a district with one store chooses it, also if neither this store nor the one before has an address', async () => {
  const stores = [10.5, 10.6].map((latitude, districtCode) => {
    return { shopName: `Kho ${districtCode}`, address: null, districtCode, latitude, longitude: 106 };
  });
  const depots = { ...province, dataByProvince: JSON.stringify(stores) };
  const { result } = await opened([depots]);
  await act(async () => result.current.stops.chooseProvince(depots));
  await act(async () => result.current.stops.chooseDistrict(1));
  expect(result.current.trip.locationStart).toBe('10.6,106 ');
});
