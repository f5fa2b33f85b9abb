/** The ids of the warehouse that ships the orders, and of the employee's own stock. */
export const [warehouse, ownStock] = [1, 2];

const groups: [name: string, kind: string, items: [name: string, inStock: number, own: number][]][] = [
  [
    'Standee',
    'STANDEE',
    [
      ['Standee tivi QLED 75 inch', 40, 3],
      ['Standee tủ lạnh Side by Side', 25, 0],
      ['Standee máy giặt AI', 12, 1],
    ],
  ],
  [
    'Tờ rơi và wobbler',
    'PAPER',
    [
      ['Tờ rơi khuyến mãi tháng', 5000, 1200],
      ['Wobbler giá sốc', 800, 60],
      ['Wobbler trả góp 0%', 800, 15],
      ['Tờ rơi bảo hành (5 năm)', 0, 30],
    ],
  ],
  [
    'Kệ và bục trưng bày',
    'SHELF',
    [
      ['Bục tivi gỗ 2 tầng', 6, 0],
      ['Kệ loa thanh', 18, 2],
    ],
  ],
];

/** The materials, with the member names of the older requests. */
export const materials = groups.flatMap(([groupName, typePOP, items], group) =>
  items.map(([popName, quantity, own], index) => ({
    popId: (group + 1) * 100 + index,
    popName,
    groupId: group + 1,
    groupName,
    typePOP,
    image: index % 3 === 2 ? null : `uploaded/demo/material-${group + index}.png`,
    quantity,
    quantityMyHouse: own,
    damagedShipping: own > 50 ? 2 : 0,
    damagedInWarehouse: null as number | string | null,
  })),
);
export type Material = (typeof materials)[number];

/** The statuses of an order, in the order of their tabs. The older requests use `words` and `code`. */
export const statuses = {
  SEND: { tab: 'Chờ xác nhận', words: 'chờ xác nhận', code: 'SEND' },
  DELIVERY: { tab: 'Đang giao', words: 'đang vận chuyển', code: 'PASS' },
  PASS: { tab: 'Đã nhận', words: 'thành công', code: 'PASS' },
  REJECT: { tab: 'Đã huỷ', words: 'đã huỷ', code: 'REJECT' },
};
export type Status = keyof typeof statuses;

const tile = (menuName: string, imageItem: string, pageName: string, more: object = {}) => ({
  menuName,
  detailMenu: null,
  imageItem,
  numberNotify: 0,
  pageName,
  wareHouseId: warehouse,
  wareHouseName: menuName,
  isWarehouse: 1,
  ...more,
});

/** The menu of the material manager, with the number of orders under way and of materials that are short. */
export const tiles = (underway: number, short: number) => [
  tile('Kho tổng', 'warehouse', 'popwarehouse'),
  tile('Kho cá nhân', 'home', 'popwarehouse', { wareHouseId: ownStock, isWarehouse: 0 }),
  tile('Vật liệu sắp hết', 'exclamation-triangle', 'popwarningitem', { numberNotify: short }),
  tile('Đặt hàng', 'cart-plus', 'poporderitem'),
  tile('Theo dõi đơn hàng', 'truck', 'followorderlist', { numberNotify: underway, detailMenu: `${underway} đơn` }),
  tile('Điều chuyển', 'exchange-alt', ''),
];

const warehouses = JSON.stringify([
  { WareHouseId: warehouse, WareHouseName: 'Kho tổng' },
  { WareHouseId: ownStock, WareHouseName: 'Kho cá nhân' },
]);

/** The menu of the older material manager. */
export const olderTiles = (underway: number, short: number) =>
  [
    [1, 'Kho vật liệu', 0],
    [2, 'Hư hỏng trong kho', 0],
    [3, 'Vật liệu sắp hết', short],
    [4, 'Đề xuất vật liệu', 0],
    [5, 'Theo dõi đơn hàng', underway],
  ].map(([kpiId, menuName, numberNotify]) => ({
    kpiId,
    menuName,
    numberNotify,
    wareHouseId: warehouse,
    wareHouseList: kpiId === 2 ? JSON.stringify(JSON.parse(warehouses).slice(1)) : warehouses,
  }));

/** The orders that are being delivered when the demonstration begins. `items` has the quantities by material id. */
export const firstOrders: { address: string; by: string; items: Record<number, number> }[] = [
  { address: '12 Nguyễn Huệ, Quận 1', by: 'Trần Quốc Bảo', items: { 100: 4, 201: 50 } },
];
