/*
 * Checks the search for addresses by calling the answer function of its request directly, with a
 * made world and no server. One table covers free text that leads to a province, and the other
 * covers the exact address of a store. Both read the map reply through the same helper.
 */
import { makeWorld } from '../data/world.ts';
import type { Call } from '../request.ts';
import { placeRequests } from './places.ts';

const world = makeWorld();
const search = placeRequests.find(({ path }) => path === 'public/geoaddress');

interface Found {
  formatted_address: string;
  geometry: { location: { lat: number; lng: number } };
}
/**
 * The reply carries its content as a JSON string, so it is parsed here. If there is no reply, the
 * result is undefined and the test fails when it takes the first place.
 */
function find(body: string): Found[] {
  const reply = search?.answer({ body, world } as Call<never>) as { content: string } | undefined;
  return JSON.parse(reply?.content ?? '{}').results;
}

test.each<[string, string, number, number]>([
  ['15 Trần Phú, Hà Đông, Hà Nội', '15 Trần Phú, Hà Đông, Hà Nội, Việt Nam', 21, 105.9],
  ['15 tran phu ha noi', '15 tran phu ha noi, Hà Nội, Việt Nam', 21, 105.9],
  ['Nha Trang', 'Nha Trang, Khánh Hoà, Việt Nam', 12.2, 109.2],
  ['Hanoi, Vietnam', 'Hanoi, Hà Nội, Việt Nam', 21, 105.9],
  // Some stores in the city have "Hoà" and "Bình" in their address, too.
  ['Hoà Bình', 'Hoà Bình, Việt Nam', 20.8, 105.3],
  ['Tỉnh Hoà Bình', 'Tỉnh Hoà Bình, Việt Nam', 20.8, 105.3],
  ['999 Nguyễn Huệ, Quận 1', '999 Nguyễn Huệ, Quận 1, Hồ Chí Minh, Việt Nam', 10.8, 106.7],
])('"%s" is found in its province, and its full address, too', (text, address, latitude, longitude) => {
  const [place] = find(text);
  expect(place?.formatted_address).toBe(address);
  // With 0 digits the difference must be below 0.5 degrees, enough to tell the provinces here
  // apart without fixing the exact spot.
  expect(place?.geometry.location.lat).toBeCloseTo(latitude, 0);
  expect(place?.geometry.location.lng).toBeCloseTo(longitude, 0);
  // Searching for the returned address must give the same single place, so the country and
  // province must not be appended a second time.
  expect(find(address)).toEqual([place]);
});

test.each([
  ['Thành phố Hồ Chí Minh', 'TP.HCM'],
  [', Thành phố Hồ Chí Minh', ''],
])('the address of a store finds it, also with "%s" written as "%s"', (name, short) => {
  const [store] = world.stores;
  const [place] = find(`${store?.address}`.replace(name, short));
  // The position must be exactly the store's, which shows that the store was found and not just
  // its province.
  expect(place?.geometry.location).toEqual({ lat: store?.latitude, lng: store?.longitude });
});
