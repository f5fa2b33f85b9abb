const earthRadius = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two points along the earth's surface. */
export function distanceBetween2Points(latitude1: number, longitude1: number, latitude2: number, longitude2: number) {
  const latitude = Math.sin(radians(latitude2 - latitude1) / 2);
  const longitude = Math.sin(radians(longitude2 - longitude1) / 2);
  const a = latitude ** 2 + Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * longitude ** 2;
  return earthRadius * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
