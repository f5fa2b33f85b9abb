import type { auditDisplayItems } from '../../src/storage/tables/master.ts';
import type { Row } from '../../src/storage/tables/table.ts';

type Item = Partial<Row<typeof auditDisplayItems>>;

interface Programme {
  name: string;
  setting: string;
  /** 0: it has no audit this month. */
  visit: number;
  items: Item[];
}

const questions = [
  { id: 1, name: 'Cửa hàng có trưng bày theo gói không?' },
  { id: 2, name: 'Có thay đổi gì so với lần trước không?' },
];

/** One programme for each way to audit. */
const programmes: Programme[] = [
  {
    name: 'Trưng bày mùa lễ hội',
    setting: 'Cửa hàng có trưng bày theo gói không',
    visit: 1,
    items: [
      { refName: 'PRODUCT', itemName: 'Tivi đặt giữa kệ', kpi3: 1, kpi2: 2, kpi2Holder: 'null' },
      { refName: 'PRODUCT', itemName: 'Tủ lạnh mở được cửa', kpi3: 1 },
      { refName: 'PRODUCT', itemName: 'Vị trí của kệ', kpi1: 1, kpi1Holder: 'Nhập vị trí' },
      { refName: 'POSM', itemName: 'Ngày lắp bảng hiệu', kpi7: 1 },
      { refName: 'POSM', itemName: 'Thẻ giá còn mới', kpi3: 1 },
    ],
  },
  {
    name: 'Kệ theo ngành hàng',
    setting: 'R',
    visit: 1,
    items: [
      { refName: 'Tivi', refId: 1, itemName: 'Đủ số lượng mẫu' },
      { refName: 'Tivi', refId: 1, itemName: 'Có thẻ giá' },
      { refName: 'Tivi', refId: 2, itemName: 'Mở video giới thiệu' },
      { refName: 'Tủ lạnh', refId: 3, itemName: 'Kệ đúng vị trí' },
      { refName: 'Tủ lạnh', refId: 3, itemName: 'Sạch sẽ' },
    ],
  },
  {
    name: 'Gói trưng bày Tivi',
    setting: JSON.stringify(questions),
    visit: 0,
    items: [
      { refName: 'PRODUCT', itemName: 'Tivi 55 inch', kpi3: 1, kpi2Holder: 'null' },
      { refName: 'PRODUCT', itemName: 'Tivi 65 inch', kpi3: 1, kpi2Holder: 'null' },
      { refName: 'POSM', itemName: 'Khung viền kệ', kpi3: 2, kpi2Holder: 'null' },
      { refName: 'ISSUE', itemName: 'Vấn đề khác', kpi2: 1, kpi2Holder: 'Nhập vấn đề' },
    ],
  },
];

export const programmeItems: Item[] = programmes.flatMap(({ name, setting, visit, items }, programme) =>
  items.map((item, index) => ({
    id: (programme + 1) * 100 + index,
    displayId: programme + 11,
    displayNameVN: name,
    fieldSetting: setting,
    visit,
    isPhotos: 1,
    ...item,
  })),
);
