import type { Place } from '@/components/map';

/** What an address of "street, ward, district, province, country" says of the place. */
export function provinceByAddress(address: string) {
  const parts = address.split(', ');
  return { province: parts.at(-2)?.replace(/\d+/g, '') ?? '', district: parts.at(-3) ?? '' };
}

/** The code of a province as a text: servers write 1 as well as "01". */
export const provinceKey = (code: unknown) => String(code ?? '').replace(/^0+/, '');

/** Where a "latitude,longitude" lies. Nobody knows the place of a 0, which older trips have in such texts. */
export function positionIn(text: string | null | undefined): Place | undefined {
  const [latitude, longitude] = (text ?? '').split(',').map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
}
