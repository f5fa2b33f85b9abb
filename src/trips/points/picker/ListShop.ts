import { pickOne } from '@/components/pick/PickSheet';
import type { ProvinceShopRow } from '@/storage/trips/trips';
import type { Stop } from './stores';

/** Asks for one of the stores of a district. */
export async function ListShop(stores: readonly ProvinceShopRow[], now: Stop | undefined) {
  const chosen = stores.findIndex(({ address, shopName }) => address === now?.address && shopName === now?.shopName);
  const picked = await pickOne({
    title: 'Cửa hàng',
    searchFor: 'Tìm kiếm của hàng...',
    rows: stores.map((store, index) => ({ ...store, place: index })),
    id: 'place',
    name: 'shopName',
    note: 'address',
    chosen: [chosen],
  });
  return picked && stores[picked.place];
}
