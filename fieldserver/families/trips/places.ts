import type { ProvinceItem } from '../../../src/storage/trips/trips.ts';
import { type FieldRequest, found, get } from '../../request.ts';

const names: Record<string, string> = {
  '01': 'Hà Nội',
  31: 'Hải Phòng',
  48: 'Đà Nẵng',
  56: 'Khánh Hoà',
  68: 'Lâm Đồng',
  72: 'Tây Ninh',
  74: 'Bình Dương',
  75: 'Đồng Nai',
  77: 'Bà Rịa - Vũng Tàu',
  79: 'Hồ Chí Minh',
  80: 'Long An',
  82: 'Tiền Giang',
  89: 'An Giang',
  92: 'Cần Thơ',
};

/** The provinces, with the stores of the employee in each. */
const provinces = get('shops/province', ({ employee, world }) => {
  const stores = world.storesOf(employee.employeeId).map(({ shopName, address, district, latitude, longitude }) => ({
    provinceCode: '79',
    province: names[79],
    districtCode: district,
    district,
    shopName,
    address,
    latitude,
    longitude,
  }));
  const rows = Object.entries(names).map(
    ([provinceCode, itemName]): ProvinceItem => ({
      provinceCode,
      itemName,
      dataByProvince: JSON.stringify(stores.filter((store) => store.provinceCode === provinceCode)),
    }),
  );
  return found(rows.sort((a, b) => String(a.itemName).localeCompare(String(b.itemName), 'vi')));
});

export const placesRequests: FieldRequest[] = [provinces];
