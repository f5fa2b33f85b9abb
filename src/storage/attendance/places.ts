import { listIn, recordIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { type Endpoint, request } from '@/core/request/request';

/** A place as the map service names it. */
export interface Place {
  formatted_address?: string;
  /** A list of parts, from the house number to the country. */
  address_components?: unknown;
  geometry?: { location?: Position };
}

export interface Position {
  lat: number;
  lng: number;
}

export interface Route {
  legs: RouteLeg[];
}

/** From one point of a route to the next. */
export interface RouteLeg {
  /** Metres. */
  distance: { value: number; text: string };
  start_location?: Position;
  end_location?: Position;
  start_address?: string;
  end_address?: string;
  /** Each has its line as an encoded polyline. */
  steps?: { polyline?: { points?: string }; start_location?: Position }[];
}

/** Positions are "latitude,longitude". */
export interface RouteRequest {
  locationStart: string;
  locationEnd: string;
  /** The positions between, joined by "|". */
  wayPoint?: string | null;
  vehicle: string;
}

/** Some servers send the map service's own status, "OK", instead of a `statusCode`. */
type MapReply = { statusCode?: number | string; status?: string; content?: unknown } | null;
/** Lists of `Place` and of `Route`. */
type Content = { results?: unknown; routes?: unknown };

const endpoint = (address: string): Endpoint<MapReply> => ({ method: 'POST', address, failure: null });
const byAddress = endpoint('public/geoaddress');
/** A working day can't start before its address has been looked up. */
const byPosition = { ...endpoint('public/geolatlng'), patience: 15_000 };
const route: Endpoint<MapReply> = { ...endpoint('public/distanceaddress'), twice: true };

/** Returns what the map service found, or null after a failure. */
async function ask(where: Endpoint<MapReply>, body: unknown): Promise<Content | null> {
  const reply = await request(where, { body });
  if (Number(reply?.statusCode) !== 200 && reply?.status !== 'OK') return null;
  return recordIn<Content>(reply?.content || {}) ?? null;
}

/** Replaces an unknown address. */
export const unknownPlace = 'Không xác định';
const firstPlace = (content: Content | null) => listIn<Place>(content?.results)?.[0];
const addressOf = (content: Content | null) => firstPlace(content)?.formatted_address || unknownPlace;

type Found = (place: { address: string; location: Partial<Position> }) => void;
type Failed = (address: string) => void;

async function locate(where: Endpoint<MapReply>, body: unknown, found: Found, failed: Failed) {
  const content = await ask(where, body);
  if (!content) return failed(unknownPlace);
  found({ address: addressOf(content), location: firstPlace(content)?.geometry?.location ?? {} });
}

export const LocationFromAddress = (address: string, found: Found, failed: Failed) =>
  locate(byAddress, JSON.stringify(address), found, failed);

export const LocationFromGeoCode = (body: unknown, found: Found, failed: Failed) =>
  locate(byPosition, body, found, failed);

/** The address of a position "latitude,longitude". */
export async function GetAddressbyGeo(position: string): Promise<string> {
  const failure = (error: Error) => {
    ToastError(error.message);
    return null;
  };
  return addressOf(await ask({ ...byPosition, failure }, JSON.stringify(position)));
}

/** Calls back with the address of a position and the fourth of its `address_components`. */
export async function GetAddressByGeo(query: unknown, callback: (address: string, part?: string) => unknown) {
  const content = await ask(byPosition, JSON.stringify(query));
  const parts = listIn<{ long_name?: string }>(firstPlace(content)?.address_components);
  if (content) await callback(addressOf(content), parts?.[3]?.long_name);
}
export { GetAddressByGeo as DataAddressByGeo };

export const GetgeoCodeAddress = async (body: unknown) => addressOf(await ask(byAddress, body));

/** Every place that fits an address. */
export async function DataLocationFromAddress(address: string, callback: (places: Place[]) => void) {
  const content = await ask(byAddress, JSON.stringify(address));
  if (content) callback(listIn<Place>(content.results) ?? []);
}

export async function DataWaysFromLocation(way: RouteRequest, callback: (routes: Route[]) => void) {
  const content = await ask(route, way);
  if (content) callback(listIn<Route>(content.routes) ?? []);
}
