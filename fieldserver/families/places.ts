/*
 * Stands in for a map service and answers two small public requests for the time and the version.
 * Addresses, positions and routes are worked out from the stores of the world with plain geometry.
 * The map answers are wrapped by one helper, which puts the result as a JSON string inside the
 * reply. Positions arrive as "latitude,longitude" text and leave as objects with lat and lng.
 */
import packageFile from '../../package.json' with { type: 'json' };
import { timeText } from '../clock.ts';
import { placeOf, plain } from '../data/addresses.ts';
import type { StoreRow } from '../data/stores.ts';
import { type Call, get, open, post, reply } from '../request.ts';

interface Position {
  latitude: number;
  longitude: number;
}

/** Metres between two positions. */
export function distance(a: Position, b: Position) {
  // A degree of latitude counts as 111 km, so 0.01 degrees are 1110 m. Degrees of longitude shrink
  // with the cosine of the latitude. This flat approximation suits the short ways between stores.
  const north = (a.latitude - b.latitude) * 111_000;
  const east = (a.longitude - b.longitude) * 111_000 * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east);
}

/**
 * Reads "10.8,106.7" with the latitude first. A missing part becomes 0.
 */
const positionOf = (text: string): Position => {
  const [latitude = 0, longitude = 0] = text.split(',').map(Number);
  return { latitude, longitude };
};

const mapReply = (content: object) => ({ statusCode: 200, content: JSON.stringify(content) });
const addressOf = ({ address }: StoreRow) => `${address}, Việt Nam`;
const resultOf = (address: string, { latitude, longitude }: Position) => ({
  formatted_address: address,
  geometry: { location: { lat: latitude, lng: longitude } },
});

/**
 * Both the search text and the stores' addresses are split this way, so that their words can be
 * compared.
 */
const wordsOf = (text: string) => plain(text).split(/[\s,]+/);

/**
 * Returns the stores whose address has all the words. If there are none, any address is found near the main town of its
 * province.
 */
const placesNamed = ({ body, world }: Call<string>) => {
  const place = placeOf(body);
  const words = wordsOf(place.address);
  const hasWords = (store: StoreRow) => {
    const known = wordsOf(addressOf(store));
    // Whole words are compared and their order doesn't matter: "1" doesn't match "15".
    return words.every((word) => known.includes(word));
  };
  const stores = place.isInCity ? world.stores.filter(hasWords).slice(0, 5) : [];
  const results = stores.map((store) => resultOf(addressOf(store), store));
  // The fallback is a single result with the address and position that placeOf worked out, so a
  // search doesn't come back empty.
  return mapReply({ results: results.length ? results : [resultOf(place.address, place)] });
};

const placeAt = ({ body, world }: Call<string>) => {
  const here = positionOf(body);
  const [first, ...others] = world.stores;
  // Of two stores at the same distance the earlier one stays. The world must have at least one
  // store, as the first one is the starting value.
  const nearest = others.reduce(
    (best, one) => (distance(one, here) < distance(best, here) ? one : best),
    first as StoreRow,
  );
  // The address is that of the nearest store, but the position is the one asked for.
  return mapReply({ results: [resultOf(addressOf(nearest), here)] });
};

interface Route {
  locationStart: string;
  locationEnd: string;
  wayPoint?: string | null;
}

/** A number of the encoded polyline format. */
function encoded(value: number) {
  let text = '';
  // The sign moves into the lowest bit: 1 becomes 2, and -1 becomes 1.
  let rest = value < 0 ? ~(value << 1) : value << 1;
  // Writes groups of five bits, lowest first, and 32 marks that more follow. For 100 the shifted
  // value is 200, which gives "g" for 8 with the mark and then "E" for 6.
  for (; rest >= 32; rest >>= 5) text += String.fromCharCode((32 | (rest & 31)) + 63);
  return text + String.fromCharCode(rest + 63);
}

/**
 * The format stores differences between points, the first one counted from 0, 0. The places must
 * therefore be handled in order, as the last position is carried along.
 */
function lineOf(places: Position[]) {
  let [latitude, longitude] = [0, 0];
  return places
    .map((place) => {
      // Rounding comes before subtracting, so rounding errors don't add up along the line.
      const [north, east] = [Math.round(place.latitude * 1e5), Math.round(place.longitude * 1e5)];
      const step = encoded(north - latitude) + encoded(east - longitude);
      [latitude, longitude] = [north, east];
      return step;
    })
    .join('');
}

const mapPosition = ({ latitude, longitude }: Position) => ({ lat: latitude, lng: longitude });

/** Along one street and then along another, about a third longer than the straight line. */
function legOf(start: Position, end: Position) {
  const value = Math.round(distance(start, end) * 1.3);
  // The corner keeps the latitude of the start and has the longitude of the end, so the first step
  // runs east or west and the second north or south.
  const corner = { latitude: start.latitude, longitude: end.longitude };
  return {
    distance: { value, text: `${(value / 1000).toFixed(1)} km` },
    start_location: mapPosition(start),
    end_location: mapPosition(end),
    steps: [
      { start_location: mapPosition(start), polyline: { points: lineOf([start, corner]) } },
      { start_location: mapPosition(corner), polyline: { points: lineOf([corner, end]) } },
    ],
  };
}

const routeOf = ({ body }: Call<Route>) => {
  // Points between start and end are separated by "|". With "a|b" there are four points and so
  // three legs, and without any there is one leg.
  const points = [body.locationStart, ...(body.wayPoint?.split('|') ?? []), body.locationEnd].map(positionOf);
  const legs = points.slice(1).map((end, index) => legOf(points[index] as Position, end));
  return mapReply({ routes: [{ legs }] });
};

export const placeRequests = [
  open(get('public/time', () => reply(200, timeText()))),
  open(get('public/appver', () => reply(200, packageFile.version))),
  post('public/geoaddress', 'text', placesNamed),
  post('public/geolatlng', 'text', placeAt),
  post('public/distanceaddress', 'twice', routeOf),
];
