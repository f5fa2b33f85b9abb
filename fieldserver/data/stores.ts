import type { storeList } from '../../src/storage/tables/master.ts';
import type { Row } from '../../src/storage/tables/table.ts';
import { dayText } from '../clock.ts';
import { personName, phoneOf } from './people.ts';
import { inTurn, type Random } from './random.ts';

/** Columns without a value are left out. */
export type StoreRow = Partial<Row<typeof storeList>> & { shopId: number; latitude: number; longitude: number };

/** Bến Thành, where the first store stands. */
export const centre = { latitude: 10.7769, longitude: 106.7009 };

export const province = 'Thành phố Hồ Chí Minh';

export const chains = [
  'Điện máy Vankora',
  'Siêu thị điện máy Namisa',
  'Điện tử Hoquela',
  'Trung tâm điện máy Tikavi',
  'Sorami',
];

/** Districts with their middle and some of their streets. */
export const districts: [name: string, latitude: number, longitude: number, streets: string[]][] = [
  ['Quận 1', 10.7757, 106.7004, ['Lê Lợi', 'Nguyễn Huệ', 'Hai Bà Trưng', 'Trần Hưng Đạo', 'Nguyễn Thị Minh Khai']],
  ['Quận 3', 10.7843, 106.6844, ['Võ Văn Tần', 'Cách Mạng Tháng Tám', 'Nam Kỳ Khởi Nghĩa', 'Lê Văn Sỹ']],
  ['Quận 5', 10.754, 106.6634, ['Nguyễn Trãi', 'Hồng Bàng', 'Trần Phú', 'An Dương Vương']],
  ['Quận 10', 10.7746, 106.6679, ['Ba Tháng Hai', 'Lý Thường Kiệt', 'Sư Vạn Hạnh', 'Tô Hiến Thành']],
  ['Bình Thạnh', 10.8106, 106.7091, ['Điện Biên Phủ', 'Xô Viết Nghệ Tĩnh', 'Phan Đăng Lưu', 'Nơ Trang Long']],
  ['Phú Nhuận', 10.7992, 106.6803, ['Phan Xích Long', 'Hoàng Văn Thụ', 'Nguyễn Văn Trỗi', 'Phan Đình Phùng']],
  ['Tân Bình', 10.8015, 106.6526, ['Cộng Hòa', 'Trường Chinh', 'Hoàng Hoa Thám', 'Âu Cơ']],
  ['Gò Vấp', 10.8387, 106.6653, ['Quang Trung', 'Nguyễn Oanh', 'Phan Văn Trị', 'Lê Đức Thọ']],
  ['Quận 7', 10.734, 106.7217, ['Nguyễn Thị Thập', 'Huỳnh Tấn Phát', 'Nguyễn Văn Linh', 'Lê Văn Lương']],
  ['Thủ Đức', 10.8494, 106.7537, ['Võ Văn Ngân', 'Kha Vạn Cân', 'Phạm Văn Đồng', 'Đặng Văn Bi']],
];

/**
 * The rules of a store's visit, from lenient to strict. The demonstration is used anywhere in the world, so the first
 * store accepts a check-in from any distance. Only the last rule refuses one that is too far away.
 */
const rules = [
  { numberAtt: 2, lockReport: 1, noteReport: 1, storeUpdate: 1, toDoList: 1 },
  { numberAtt: 2, lockReport: 1, storeUpdate: 1, toDoList: 1, ktc: 1, Distance: 500, statusDistance: 1 },
  { numberAtt: 2, shopNotCO: 1, constraintLate: 15, constraintCOMinute: 30, Distance: 200, statusDistance: 3 },
  {
    numberAtt: 4,
    lockReport: 1,
    shopNote: 1,
    noteKPI: 1,
    checkNumberAtt: 1,
    overviewIMG: 2,
    checkOnline: 1,
    Distance: 300,
    statusDistance: 2,
  },
];

const cameras = [
  { isFlipCamera: 1, timeOutSave: 30_000 },
  { cameraId: 'front', timeAutoTake: 3, isChangeTake: 1, isAutoSave: 1 },
];

/** Returns the stores of the city, which are not planned for a day yet. */
export function makeStores(random: Random, count: number): StoreRow[] {
  return Array.from({ length: count }, (_, index) => {
    // The first eight are near the centre, the others all over the city.
    const [district, latitude, longitude, streets] = index < 8 ? inTurn(districts, 0) : random.pick(districts);
    const chain = random.pick(chains);
    const street = random.pick(streets);
    const house = random.between(2, 480);
    const near = (middle: number) => Number((middle + random.between(-120, 120) / 10_000).toFixed(4));
    const position = index === 0 ? centre : { latitude: near(latitude), longitude: near(longitude) };
    return {
      shopId: 1001 + index,
      shopCode: `HCM${String(index + 1).padStart(4, '0')}`,
      shopName: `${chain} ${house} ${street}`,
      address: `${house} ${street}, ${district}, ${province}`,
      imageUrl: index % 3 === 2 ? null : `uploaded/demo/store-${index % 7}.png`,
      ...position,
      config: JSON.stringify(inTurn(rules, index)),
      cameraConfig: JSON.stringify(cameras[index % 5 === 4 ? 1 : 0]),
      shopFormat: random.pick(['Siêu thị', 'Cửa hàng', 'Trung tâm']),
      levelName: random.pick(['Hạng A', 'Hạng B', 'Hạng C']),
      dealerName: chain,
      dealerId: chains.indexOf(chain) + 1,
      province,
      district,
      town: `Phường ${random.between(1, 15)}`,
      region: 'Miền Nam',
      area: 'Đông Nam Bộ',
      phone: phoneOf(1001 + index),
      email: `cuahang${index + 1}@quellora.example`,
      contactName: personName(random),
      storeSize: random.between(12, 180) * 10,
      isAnotherRoute: 0,
      colorMarker: random.pick(['primary', 'success', 'warning', 'info']),
    };
  });
}

export interface DayMark {
  timeIn: number;
  address: string;
}

/** The rows of an employee's day: its stores, then the start and the end of the working day. */
export function dayPlan(stores: StoreRow[], day: number, start?: DayMark, end?: DayMark): StoreRow[] {
  if (!stores.length) return [];
  const at = (time: string) => `${dayText(day)}T${time}`;
  const planned = stores.map((store, index) => ({
    ...store,
    auditDate: day,
    orderBy: index + 1,
    timeIn: at('08:00:00'),
    timeOut: at('17:30:00'),
    isAnotherRoute: index === 7 ? 1 : 0,
  }));
  const mark = { auditDate: day, latitude: 0, longitude: 0, timeIn: 0 };
  return [
    ...planned,
    { ...mark, shopId: 1, shopCode: '1', shopName: 'Bắt đầu ngày làm việc', ...start },
    {
      ...mark,
      shopId: 2,
      shopCode: 'Z',
      shopName: 'Kết thúc ngày làm việc',
      timeOut: at('17:30:00'),
      config: JSON.stringify({ isNoteStop: 1, isNoteEarlyStop: 1 }),
      ...end,
    },
  ];
}
