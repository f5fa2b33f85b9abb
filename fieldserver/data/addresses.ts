import { random } from './random.ts';

/** The provinces of Vietnam: the position of the main town, the name, and another spelling or places in it. */
const provinces: [latitude: number, longitude: number, name: string, ...towns: string[]][] = [
  [10.777, 106.701, 'Hồ Chí Minh', 'Sài Gòn', 'Saigon'],
  [21.028, 105.854, 'Hà Nội', 'Hanoi', 'Hoàn Kiếm', 'Ba Đình', 'Đống Đa', 'Hai Bà Trưng', 'Cầu Giấy'],
  [10.39, 105.435, 'An Giang', 'Long Xuyên'],
  [10.4, 107.126, 'Bà Rịa - Vũng Tàu', 'Vũng Tàu', 'Bà Rịa'],
  [9.294, 105.724, 'Bạc Liêu'],
  [21.273, 106.194, 'Bắc Giang'],
  [22.147, 105.835, 'Bắc Kạn'],
  [21.186, 106.076, 'Bắc Ninh'],
  [10.243, 106.375, 'Bến Tre'],
  [13.782, 109.219, 'Bình Định', 'Quy Nhơn'],
  [10.98, 106.652, 'Bình Dương', 'Thủ Dầu Một'],
  [11.535, 106.894, 'Bình Phước', 'Đồng Xoài'],
  [10.928, 108.102, 'Bình Thuận', 'Phan Thiết'],
  [9.177, 105.152, 'Cà Mau'],
  [10.034, 105.788, 'Cần Thơ'],
  [22.666, 106.258, 'Cao Bằng'],
  [16.06, 108.212, 'Đà Nẵng', 'Danang'],
  [12.667, 108.038, 'Đắk Lắk', 'Buôn Ma Thuột'],
  [12.004, 107.69, 'Đắk Nông', 'Gia Nghĩa'],
  [21.386, 103.023, 'Điện Biên'],
  [10.957, 106.843, 'Đồng Nai', 'Biên Hoà'],
  [10.457, 105.633, 'Đồng Tháp', 'Cao Lãnh'],
  [13.983, 108.0, 'Gia Lai', 'Pleiku'],
  [22.823, 104.984, 'Hà Giang'],
  [20.541, 105.914, 'Hà Nam', 'Phủ Lý'],
  [18.343, 105.906, 'Hà Tĩnh'],
  [20.94, 106.333, 'Hải Dương'],
  [20.857, 106.682, 'Hải Phòng'],
  [9.784, 105.47, 'Hậu Giang', 'Vị Thanh'],
  [20.817, 105.338, 'Hoà Bình'],
  [16.463, 107.585, 'Huế'],
  [20.646, 106.051, 'Hưng Yên'],
  [12.245, 109.19, 'Khánh Hoà', 'Nha Trang'],
  [10.012, 105.09, 'Kiên Giang', 'Rạch Giá', 'Phú Quốc'],
  [14.354, 108.0, 'Kon Tum'],
  [22.396, 103.458, 'Lai Châu'],
  [11.94, 108.438, 'Lâm Đồng', 'Đà Lạt'],
  [21.853, 106.761, 'Lạng Sơn'],
  [22.486, 103.971, 'Lào Cai', 'Sa Pa'],
  [10.535, 106.413, 'Long An', 'Tân An'],
  [20.42, 106.168, 'Nam Định'],
  [18.679, 105.682, 'Nghệ An'],
  [20.253, 105.975, 'Ninh Bình'],
  [11.565, 108.99, 'Ninh Thuận', 'Phan Rang'],
  [21.322, 105.402, 'Phú Thọ', 'Việt Trì'],
  [13.088, 109.295, 'Phú Yên', 'Tuy Hoà'],
  [17.469, 106.622, 'Quảng Bình', 'Đồng Hới'],
  [15.573, 108.474, 'Quảng Nam', 'Tam Kỳ', 'Hội An'],
  [15.12, 108.792, 'Quảng Ngãi'],
  [20.951, 107.08, 'Quảng Ninh', 'Hạ Long'],
  [16.816, 107.1, 'Quảng Trị', 'Đông Hà'],
  [9.603, 105.974, 'Sóc Trăng'],
  [21.328, 103.914, 'Sơn La'],
  [11.31, 106.098, 'Tây Ninh'],
  [20.446, 106.337, 'Thái Bình'],
  [21.593, 105.844, 'Thái Nguyên'],
  [19.807, 105.776, 'Thanh Hoá'],
  [10.36, 106.36, 'Tiền Giang', 'Mỹ Tho'],
  [9.934, 106.345, 'Trà Vinh'],
  [21.823, 105.214, 'Tuyên Quang'],
  [10.254, 105.972, 'Vĩnh Long'],
  [21.308, 105.605, 'Vĩnh Phúc', 'Vĩnh Yên'],
  [21.705, 104.87, 'Yên Bái'],
];
const [city] = provinces as [(typeof provinces)[number]];

/** Returns the text in lower case without tone marks, for a search. */
export const plain = (text: string) =>
  text.normalize('NFD').replaceAll(/\p{M}/gu, '').replaceAll(/[đĐ]/g, 'd').toLowerCase();

/** Returns the first province of which a name or a town passes a test. */
const provinceWith = (test: (name: string) => boolean) =>
  provinces.find(([, , ...names]) => names.map(plain).some(test));

/** Completes an address that somebody has typed, and gives it a position near the main town of its province. */
export function placeOf(text: string) {
  const parts = text
    .replace(/(tp\.? ?)?hcm/i, 'Thành phố Hồ Chí Minh')
    .split(',')
    .map((part) => part.trim());
  const typed = parts.filter((part) => part && !/^viet ?nam$/.test(plain(part)));
  const bare = typed.map((part) => plain(part).replace(/^(tinh|thanh pho|tp\.?) /, ''));
  const last = bare.at(-1) ?? '';
  const province =
    bare.map((part) => provinceWith((name) => name === part)).findLast(Boolean) ??
    // Some users leave out the commas.
    provinceWith((name) => last.endsWith(` ${name}`)) ??
    city;
  const [latitude, longitude, name] = province;
  const address = [...typed, ...(last === plain(name) ? [] : [name]), 'Việt Nam'].join(', ');
  const { between } = random([...plain(address)].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 0));
  const near = (middle: number) => Number((middle + between(-150, 150) / 10_000).toFixed(4));
  return { address, latitude: near(latitude), longitude: near(longitude), isInCity: province === city };
}
