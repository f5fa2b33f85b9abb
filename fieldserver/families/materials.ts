import { timeText } from '../clock.ts';
import {
  firstOrders,
  type Material,
  materials,
  olderTiles,
  ownStock,
  type Status,
  statuses,
  tiles,
  warehouse,
} from '../data/materials.ts';
import { reportAt } from '../data/menus.ts';
import { type Call, found, get, listIn, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

/** An employee's stock of a material. In the demonstration, all employees share one stock and one list of orders. */
type Own = Pick<Material, 'quantityMyHouse' | 'damagedInWarehouse'>;
const own = (state: State) => state.records<Own>('ownMaterial');
const stock = (state: State): Material[] =>
  materials.map((material) => ({ ...material, ...own(state).get(material.popId) }));

function changeOwn(state: State, popId: number, make: (now: Material) => Partial<Own>) {
  const material = stock(state).find((one) => one.popId === popId);
  if (!material) return;
  const { quantityMyHouse, damagedInWarehouse } = { ...material, ...make(material) };
  own(state).put(popId, { quantityMyHouse, damagedInWarehouse });
}
const take = (state: State, popId: number, count: unknown) =>
  changeOwn(state, popId, ({ quantityMyHouse }) => ({ quantityMyHouse: quantityMyHouse - (Number(count) || 0) }));

// Stock

const older = ({ base, state }: Call, inWarehouse: number) =>
  stock(state).map(({ image, ...material }) => ({
    ...material,
    image: image && base + image,
    quantity: inWarehouse === ownStock ? material.quantityMyHouse : material.quantity,
    totalPOP: material.quantity,
    wareHouseId: inWarehouse,
    warehouseCode: `KHO${inWarehouse}`,
    wareHouseName: inWarehouse === ownStock ? 'Kho cá nhân' : 'Kho tổng',
  }));

const item = (material: ReturnType<typeof older>[number]) => ({
  POPId: material.popId,
  POPName: material.popName,
  GroupId: material.groupId,
  GroupName: material.groupName,
  TypePOP: material.typePOP,
  Image: material.image,
  Quantity: material.quantity,
  QuantityMyHouse: material.quantityMyHouse,
  TotalPOP: material.totalPOP,
  DamagedShipping: material.damagedShipping,
  DamagedInWarehouse: material.damagedInWarehouse,
  WareHouseId: material.wareHouseId,
  WareHouseCode: material.warehouseCode,
  WareHouseName: material.wareHouseName,
});
type Line = Partial<ReturnType<typeof item>> &
  Partial<Record<'UserInput' | 'QuantityEdit' | 'QuantityDamaged' | 'QuantityPickup', number | string | null>>;

const grouped = (rows: ReturnType<typeof older>) =>
  found(
    [...Map.groupBy(rows, ({ groupId }) => groupId)].map(([groupId, ofGroup]) => ({
      groupId,
      groupName: ofGroup[0]?.groupName,
      detailData: JSON.stringify(ofGroup.map(item)),
    })),
  );

const isShort = ({ quantity }: { quantity: number }) => quantity < 15;
const warehouseOf = ({ header }: Call) => Number(header('WarehouseId')) || warehouse;

// Orders

interface Order {
  id: number;
  status: Status;
  address: string;
  note: string;
  by: string;
  created: string;
  steps: object[];
  lines: Line[];
}
const orders = (state: State) => state.records<Order>('materialOrder');

const numberOf = ({ id }: Pick<Order, 'id'>) => String(id).padStart(5, '0');
const orderOf = (state: State, orderNo: string) => orders(state).get(Number(/\d+/.exec(orderNo)?.[0]));

const step = (Step: number, TitleOrder: string, DetailOrder: string, EmployeeNote: string | null = null) => ({
  Step,
  TitleOrder,
  DetailOrder,
  CreatedDate: timeText(),
  StatusNote: null,
  EmployeeNote,
});

function addOrder(state: State, { address, note, by, lines }: Pick<Order, 'address' | 'note' | 'by' | 'lines'>) {
  const steps = [step(1, 'Đặt hàng', `${lines.length} vật liệu`, note || null)];
  return orders(state).add((id) => ({ id, status: 'SEND', address, note, by, created: timeText(), steps, lines }));
}

/** Ships the new orders. */
export function shipMaterials(state: State) {
  for (const order of orders(state).all()) {
    if (order.status !== 'SEND') continue;
    const steps = [step(2, 'Kho xác nhận', 'Đủ hàng'), step(3, 'Giao hàng', 'Xe của kho')];
    orders(state).put(order.id, { ...order, status: 'DELIVERY', steps: [...order.steps, ...steps] });
  }
}

export function seedOrders(state: State) {
  if (orders(state).all().length) return;
  for (const { address, by, items } of firstOrders) {
    const lines = older({ base: '', state } as Call, warehouse)
      .filter(({ popId }) => popId in items)
      .map((material) => ({
        ...item(material),
        UserInput: items[material.popId],
        QuantityEdit: items[material.popId],
      }));
    addOrder(state, { address, by, note: '', lines });
  }
  shipMaterials(state);
}

type Change = 'UPDATEORDER' | 'CONFIRM' | 'REJECT';
const from: Record<Change, Status[]> = { UPDATEORDER: ['SEND', 'DELIVERY'], CONFIRM: ['DELIVERY'], REJECT: ['SEND'] };

function changeOrder(state: State, orderNo: string, change: Change, lines: Line[]) {
  const order = orderOf(state, orderNo);
  if (!order || !from[change].includes(order.status)) return reply(400, 'Đơn hàng đã được xử lý, vui lòng tải lại');
  const put = (more: Partial<Order>) => orders(state).put(order.id, { ...order, ...more });
  if (change === 'REJECT') {
    put({ status: 'REJECT', steps: [...order.steps, step(4, 'Huỷ đơn hàng', order.by)] });
    return reply(200, 'Đã huỷ đơn hàng');
  }
  if (change === 'UPDATEORDER') {
    put({ lines });
    return reply(200, 'Đã cập nhật đơn hàng');
  }
  put({ lines, status: 'PASS', steps: [...order.steps, step(4, 'Đã nhận hàng', order.by)] });
  for (const line of lines) take(state, Number(line.POPId), Number(line.QuantityDamaged) - Number(line.QuantityPickup));
  return reply(200, 'Đã xác nhận nhận hàng');
}

const newestFirst = (state: State) => orders(state).all().toReversed();
const underway = (state: State) =>
  orders(state)
    .all()
    .filter(({ status }) => status === 'SEND' || status === 'DELIVERY').length;

const common = ({ address, status, steps, lines }: Order) => ({
  address,
  status,
  step: JSON.stringify(steps),
  content: JSON.stringify(lines),
});

const followed = ({ state }: Call) =>
  found({
    table: newestFirst(state).map((order) => ({
      ...common(order),
      orderNo: numberOf(order),
      orderStatus: statuses[order.status].tab,
      billCode: order.status === 'DELIVERY' ? `VD${numberOf(order)}` : null,
      createOrder: order.by,
      createdDate: order.created,
    })),
    table1: Object.entries(statuses).map(([code, { tab }]) => ({ code, statusName: tab })),
  });

const olderOrders = ({ state }: Call) =>
  newestFirst(state).map((order) => ({
    ...common(order),
    orderNo: `Mã đơn hàng: ${numberOf(order)}`,
    orderStatus: `Trạng thái: Đơn hàng ${statuses[order.status].words}`,
    status: statuses[order.status].code,
    createdDate: `Ngày đặt: ${order.created}`,
  }));

interface NewOrder {
  Content: string;
  Note: string;
  AddressLine: string;
}
const saveOrder = ({ body, employee, state }: Call<NewOrder>) => {
  const { Note: note, AddressLine: address } = body;
  addOrder(state, { note, address, by: employee.employeeName, lines: listIn<Line>(body, 'Content') });
  return reply(200, 'Đã gửi đơn hàng');
};

const saveOlderOrder = ({ body, employee, state }: Call<{ Note: string; Address: string; Details: string }>) => {
  const lines = listIn<Line>(body, 'Details');
  addOrder(state, { note: body.Note, address: body.Address, by: employee.employeeName, lines });
  return [reply(200, 'Đã gửi đề xuất')];
};

const update = ({ body, header, state }: Call<Line[] & { orderNo: string; content: string }>) => {
  const change = header('typeUpdate');
  if (change !== 'UPDATEWARE') return changeOrder(state, body.orderNo, change as Change, listIn(body, 'content'));
  for (const { POPId, DamagedInWarehouse = null } of body) {
    changeOwn(state, Number(POPId), () => ({ damagedInWarehouse: DamagedInWarehouse }));
  }
  return reply(200, 'Đã lưu số lượng hư hỏng');
};

interface OlderChange {
  OrderNo: string;
  Details: string;
}
const olderChange = (change: (lines: Line[]) => Change) => {
  return ({ body, state }: Call<OlderChange>) => {
    // To cancel an order, the application sends an empty record instead of its lines.
    const lines = listIn<Line>(body, 'Details').filter(({ POPId }) => POPId);
    return [changeOrder(state, body.OrderNo, change(lines), lines)];
  };
};

const saveDamage = ({ body, state }: Call<{ Details: string }>) => {
  for (const { POPId, DamagedValue } of listIn<{ POPId: number; DamagedValue: string }>(body, 'Details')) {
    changeOwn(state, POPId, () => ({ damagedInWarehouse: DamagedValue }));
  }
  return reply(100, 'Đã lưu số lượng hư hỏng');
};

// Stores

const install = ({ body, state }: Call<{ shopId: number; popId: number; quantity: string | number }[]>) => {
  for (const { shopId, popId, quantity } of body) {
    take(state, popId, quantity);
    finishTask(state, shopId, reportAt('deploypop'));
  }
  return reply(200, `Đã triển khai ${body.length} vật liệu`);
};

const olderInstall = ({ body, state }: Call<{ ShopId: number; Details: string }>) => {
  const lines = listIn<{ popId: number; installValue: number }>(body, 'Details');
  for (const { popId, installValue } of lines) take(state, popId, installValue);
  finishTask(state, body.ShopId, reportAt('popbyshop'));
  return reply(100, `Đã lắp đặt ${lines.length} vật liệu`);
};

export const materialRequests = [
  get('pop/menu', ({ state }) => found(tiles(underway(state), materials.filter(isShort).length))),
  get('pop/total/warehouse', (call) => grouped(older(call, warehouseOf(call)))),
  get('pop/warninglist', (call) => grouped(older(call, warehouse).filter(isShort))),
  get('pop/followorder', followed),
  get('pop/popbyshop', (call) => found(older(call, ownStock).map(({ quantity, ...material }) => material))),
  post('pop/save/order', 'twice', saveOrder),
  post('pop/update', 'twice', update),
  post('pop/installpop', 'twice', install),
  get(paths.URL_DOWNLOAD_MENUPOP, ({ state }) => olderTiles(underway(state), materials.filter(isShort).length)),
  get(paths.URL_DOWNLOAD_TOTALPOP, (call) => older(call, warehouseOf(call))),
  get(paths.URL_DOWNLOAD_WARNINGPOP, (call) => older(call, warehouse).filter(isShort)),
  get(paths.URL_ORDERSPOP, olderOrders),
  get(paths.URL_INSTALL_POP, (call) => older(call, ownStock)),
  post(paths.URL_UPLOADPOP, 'once', saveOlderOrder),
  post(
    paths.URL_UPDATE_ORDER,
    'once',
    olderChange((lines) => (lines.length ? 'UPDATEORDER' : 'REJECT')),
  ),
  post(
    paths.URL_CONFIRM_ORDERS,
    'once',
    olderChange(() => 'CONFIRM'),
  ),
  post(paths.URL_UPDATE_WAREHOUSE, 'once', saveDamage),
  post(paths.URL_INSERT_POPSHOP, 'once', olderInstall),
];
