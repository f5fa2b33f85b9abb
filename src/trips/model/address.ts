import type { Place } from '@/components/map';

/** Reads province and district from an address such as "street, ward, district, province, country". */
export function provinceByAddress(address: string) {
  const parts = address.split(', ');
  return { province: parts.at(-2)?.replace(/\d+/g, '') ?? '', district: parts.at(-3) ?? '' };
}

/** The code of a province without leading zeros, because servers write 1 as well as "01". */
export const provinceKey = (code: unknown) => String(code ?? '').replace(/^0+/, '');

/** Reads a "latitude,longitude". Undefined if a number is missing or 0: older trips have 0 for an unknown position. */
export function positionIn(text: string | null | undefined): Place | undefined {
  const [latitude, longitude] = (text ?? '').split(',').map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
}
