import type { ProvinceShopRow } from '../../src/storage/trips/trips.ts';
import { districts, province, type StoreRow } from './stores.ts';

type Shop = Partial<ProvinceShopRow>;
interface Province {
  provinceCode: number;
  itemName: string;
  latitude?: number;
  longitude?: number;
}

const withShops = (item: Province, shops: Shop[]) => ({
  ...item,
  provinceName: item.itemName,
  dataByProvince: JSON.stringify(
    shops.map((shop) => ({ ...shop, provinceCode: item.provinceCode, province: item.itemName })),
  ),
});

const inCity = ({ shopName, address, district, latitude, longitude }: StoreRow): Shop => ({
  districtCode: districts.findIndex(([name]) => name === district) + 1,
  district,
  shopName,
  address,
  latitude,
  longitude,
});

/** The provinces in which an employee has stores. Where the position is missing, the application looks the address up. */
export const provincesOf = (stores: StoreRow[]) => [
  withShops({ provinceCode: 79, itemName: province }, stores.slice(0, 12).map(inCity)),
  withShops({ provinceCode: 75, itemName: 'Đồng Nai' }, [
    {
      districtCode: 731,
      district: 'Biên Hoà',
      shopName: 'Sorami Biên Hoà',
      address: '30 Đồng Khởi, Biên Hoà, Đồng Nai',
    },
  ]),
  withShops({ provinceCode: 74, itemName: 'Bình Dương' }, [
    {
      districtCode: 718,
      district: 'Thủ Dầu Một',
      shopName: 'Namisa Thủ Dầu Một',
      address: '12 Bạch Đằng, Thủ Dầu Một, Bình Dương',
    },
  ]),
  withShops({ provinceCode: 1, itemName: 'Hà Nội', latitude: 21.0285, longitude: 105.8542 }, [
    {
      districtCode: 1,
      district: 'Ba Đình',
      shopName: 'Vankora Kim Mã',
      address: '210 Kim Mã, Ba Đình, Hà Nội',
      latitude: 21.0313,
      longitude: 105.8237,
    },
    {
      districtCode: 2,
      district: 'Hoàn Kiếm',
      shopName: 'Vankora Tràng Tiền',
      address: '24 Tràng Tiền, Hoàn Kiếm, Hà Nội',
      latitude: 21.0285,
      longitude: 105.8542,
    },
  ]),
];
