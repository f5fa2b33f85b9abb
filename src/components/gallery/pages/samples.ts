const streets = ['Nguyễn Trãi', 'Lê Lợi', 'Trần Hưng Đạo', 'Cách Mạng Tháng Tám', 'Điện Biên Phủ', 'Hai Bà Trưng'];
const provinces = [
  'An Giang',
  'Bình Dương',
  'Cần Thơ',
  'Đà Nẵng',
  'Đồng Nai',
  'Hà Nội',
  'Hải Phòng',
  'TP. Hồ Chí Minh',
];
const districts = ['Quận 1', 'Quận 2', 'Quận 3', 'Quận 4'];
const names = ['Minh Anh', 'Hoàng Phát', 'Thiên Hoà', 'Phú Mỹ', 'Đại Việt', 'Ngọc Bích', 'Tân Thành'];

export interface SampleStore {
  shopId: number;
  shopCode: string;
  shopName: string;
  address: string;
  province: string;
  district: string;
}

/** Stores sorted by province and district. */
export function stores(count: number): SampleStore[] {
  const each = Math.ceil(count / provinces.length);
  return Array.from({ length: count }, (_, index) => {
    const province = provinces[Math.floor(index / each)] ?? '';
    const district = districts[Math.floor(((index % each) / each) * districts.length)] ?? '';
    const street = streets[index % streets.length];
    return {
      shopId: index + 1,
      shopCode: `CH${String(index + 1).padStart(5, '0')}`,
      shopName: `Điện máy ${names[index % names.length]} ${index + 1}`,
      address: `${(index * 7) % 300} ${street}, ${district}`,
      province,
      district,
    };
  });
}
