/** What an address of "street, ward, district, province, country" says of the place. */
export function provinceByAddress(address: string) {
  const parts = address.split(', ');
  return { province: parts.at(-2)?.replace(/\d+/g, '') ?? '', district: parts.at(-3) ?? '' };
}
