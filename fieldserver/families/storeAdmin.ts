/*
 * Manages the list of stores: the form and regions for entering a new one, its confirmation, and
 * updates of stores that exist. A new store is saved as open, appears in the waiting list, and
 * joins the stores in charge once a decision sets isConfirm to 1. Updates are kept apart by store
 * id and laid over the store on reading, so the world's own stores are not changed. New stores and
 * updates share the State, and the offset firstNewId links a new store's id to its record.
 */
import { titleOf } from '../data/menus.ts';
import { phoneOf } from '../data/people.ts';
import { provincesOf } from '../data/provinces.ts';
import { chains, districts, province } from '../data/stores.ts';
import { type Call, found, get, post, reply } from '../request.ts';
import type { State } from '../state.ts';

/** A new store that an employee has entered. */
interface NewStore {
  shopId: number;
  shopName: string;
  typeAction: 'INSERT' | 'UPDATE';
  createdBy: string;
  employeeId: number;
  employeeName: string;
  /** 1 confirmed, -1 rejected, 0 open. */
  isConfirm: number;
  /**
   * The entry form sends more fields than are named here, and they are kept and returned as they
   * came.
   */
  [member: string]: unknown;
}
const newStores = (state: State) => state.records<NewStore>('newStore');
/** Updates of stores that exist, by their id. */
const updates = (state: State) => state.records<object>('storeUpdate');
/**
 * Record 7 becomes store 900007, and subtracting the offset from the store id finds the record
 * again. Both directions must use the same value.
 */
const firstNewId = 900_000;

/** Adds a new store, which waits for a supervisor's decision. */
export function seedNewStore(state: State) {
  // With a new store already present nothing is added, so repeated calls do not pile up examples.
  if (newStores(state).all().length) return;
  newStores(state).add((id) => ({
    shopId: firstNewId + id,
    shopCode: 'SM.100001',
    shopName: 'Điện máy Hoa Sen',
    address: `25 Lê Văn Sỹ, Quận 3, ${province}`,
    dealerName: chains[0],
    phone: phoneOf(firstNewId),
    frequency: 4,
    typeAction: 'INSERT',
    createdBy: 'promoter',
    employeeId: 101,
    employeeName: 'Nguyễn Thị Thu Hà',
    isConfirm: 0,
  }));
}

/** A store, which may be a confirmed new one, with the codes of its ward. */
const chosenStore = ({ header, state, world }: Call) => {
  const shopId = Number(header('shopId'));
  // For an ordinary store the difference is negative, such as 101 - 900000 = -899899, and matches
  // no new store.
  const created = newStores(state).get(shopId - firstNewId);
  // A store that is still open or was rejected is not used here; the search goes on among the
  // world's stores.
  const known = created?.isConfirm === 1 ? created : world.everyStore.find((one) => one.shopId === shopId);
  if (!known) return found([]);
  const store: Record<string, unknown> = { ...known, ...updates(state).get(shopId) };
  const { table3, table4 } = regionTree();
  // A town code decides alone if the store has one. Otherwise the names of district and town must
  // both match, because ward names repeat in each district.
  const ward = table3.findIndex(({ districtName, townCode, townName }) =>
    store.townCode ? townCode === store.townCode : districtName === store.district && townName === store.town,
  );
  // table4 is built from table3 in the same order, so one index serves both. If no ward matches,
  // the index is -1, both lookups give undefined and the store is returned without region codes.
  const regionId = table4[ward]?.regionID;
  return found([{ ...store, ...table3[ward], regionId, editableProvince: 0, editableArea: 1 }]);
};

const save = ({ body, employee, state }: Call<NewStore>) => {
  // An update ends here and never reaches the new stores, so it needs no confirmation.
  if (body.typeAction === 'UPDATE') {
    updates(state).put(body.shopId, body);
    return reply(200, 'Đã cập nhật cửa hàng');
  }
  const { employeeId, employeeName, loginName: createdBy } = employee;
  // The body is spread first, so the id, the creator and the open state set below win over
  // whatever the client sent.
  newStores(state).add((id) => ({
    ...body,
    shopId: firstNewId + id,
    createdBy,
    employeeId,
    employeeName,
    isConfirm: 0,
  }));
  return reply(200, 'Đã tạo cửa hàng, vui lòng chờ duyệt');
};

const waiting = ({ base, state }: Call) => {
  const open = newStores(state)
    .all()
    .filter(({ isConfirm }) => !isConfirm);
  return found(
    open.map((store) => ({
      ...store,
      monthlyFrequency: store.frequency,
      linkFormResult: `${base}web/page?form=${store.shopId}`,
    })),
  );
};

const decide = ({ body, state }: Call<NewStore[]>) => {
  // Stores left at 0 are skipped and go on waiting; 1 and -1 both count as decisions.
  const decided = body.filter(({ isConfirm }) => isConfirm);
  // The store from the body replaces the record as a whole, so the client has to send back all of
  // its fields, not just the decision.
  for (const store of decided) newStores(state).put(store.shopId - firstNewId, store);
  return reply(200, `Đã duyệt ${decided.length} cửa hàng`);
};

/**
 * Builds two sets of actions that differ only in the fourth one, the item with id 3. inCharge
 * hands them out in turn by the store's place in the list.
 */
const quickActions = ['SELLOUT', 'PHOTO_DISPLAY'].map((own) =>
  JSON.stringify(
    ['SHOW_DASHBOARD', 'SHOW_SUMMARY', 'UPDATE_INFO', own, 'ANOTHER_ROUTE'].map((code, id) => ({ id, code })),
  ),
);
const ofEveryStore = {
  supType: 'Trực tiếp',
  dataKPIByDisplay: JSON.stringify([{ id: 203, kpiId: 203, menuNameVN: titleOf(203) }]),
};

/** Returns all stores to every user, the confirmed new ones first. */
const inCharge = ({ state, world }: Call) => {
  const confirmed = newStores(state)
    .all()
    .filter(({ isConfirm }) => isConfirm === 1);
  // Later spreads win: an update covers the store's own values, and the fixed and computed values
  // cover both. sortLevel runs 1, 2, 3 and starts again, so it depends on the place in the list
  // and not on the store.
  return found(
    [...confirmed, ...world.everyStore].map((store, index) => ({
      ...store,
      ...updates(state).get(store.shopId),
      ...ofEveryStore,
      areaName: store.area,
      dataConfig: quickActions[index % 2],
      headCountType: index % 2 ? 'PC Shop' : 'Non-PC Shop',
      sortLevel: (index % 3) + 1,
    })),
  );
};

/**
 * The last argument is spread at the end, so it can replace a default such as isRequired as well
 * as add members.
 */
const field = (ref_Name: string, ref_Code: string, itemName: string, iconName: string, more: object = {}) => ({
  ref_Name,
  ref_Code,
  itemName,
  iconName,
  isRequired: 0,
  placeholder: '',
  filterList: null,
  ...more,
});
const required = { isRequired: 1 };
const options = (rows: object[]) => ({ dataItem: JSON.stringify(rows) });
/**
 * Two suppliers for each chain. They carry dealerName because the supplier field of the form names
 * it in filterList.
 */
const suppliers = chains.flatMap((dealerName) =>
  ['Miền Nam', 'Miền Tây'].map((part) => ({ itemName: `${dealerName} ${part}`, dealerName, isChoose: 0 })),
);
const storeForm = [
  field('itemInput', 'shopName', 'Tên cửa hàng', 'store', required),
  field('autocomplete', 'address', 'Địa chỉ', 'map-marker-alt', { ...required, placeholder: 'Số nhà, đường' }),
  field('regionMain', 'shopAddress', 'Tỉnh, huyện, xã', 'map', required),
  field('itemInput', 'phone', 'Điện thoại', 'phone'),
  field('itemInput', 'email', 'Email', 'envelope'),
  field('itemSelected', 'dealerName', 'Đại lý', 'handshake', {
    placeholder: 'Chọn một đại lý',
    ...options(chains.map((itemName, index) => ({ itemName, dealerId: index + 1 }))),
  }),
  field('mutipleItemSelected', 'supType', 'Nhà cung cấp', 'truck', { filterList: 'dealerName', ...options(suppliers) }),
  field('sliderView', 'frequency', 'Số lần ghé thăm trong tháng', 'redo', { lengthValue: 30, placeholder: 'Ghé thăm' }),
  field('itemSelected', 'level', 'Hạng cửa hàng', 'medal', {
    ...options(['A', 'B', 'C'].map((itemCode) => ({ itemName: `Hạng ${itemCode}`, itemCode }))),
  }),
];

/** The city with its districts, each with fifteen wards. */
function regionTree() {
  const area = 'Miền Nam';
  const city = { provinceCode: 79, provinceName: province };
  const named = (itemName: string) => ({ itemName, itemNameEn: itemName });
  // District codes count up from 760 in the order of the list, so inserting a district in the
  // middle shifts the codes of those after it.
  const table2 = districts.map(([name], index) => ({
    ...named(name),
    ...city,
    districtCode: 760 + index,
    districtName: name,
  }));
  // The town code is the district code times 100 plus the index. District 760 has wards 76000 to
  // 76014, and the factor leaves room so that districts do not overlap.
  const table3 = table2.flatMap(({ districtCode, districtName }) =>
    Array.from({ length: 15 }, (_, index) => {
      const townName = `Phường ${index + 1}`;
      return {
        ...named(townName),
        ...city,
        districtCode,
        districtName,
        townCode: districtCode * 100 + index,
        townName,
      };
    }),
  );
  // regionID runs through all wards without a break. With fifteen wards to a district, the first
  // ward of the second district gets 16.
  const table4 = table3.map(({ provinceCode, districtCode, townCode }, index) => ({
    regionID: index + 1,
    provinceCode,
    districtCode,
    townCode,
  }));
  return { table: [{ ...named(area), area }], table1: [{ ...named(province), ...city, area }], table2, table3, table4 };
}

export const storeAdminRequests = [
  get('shops/storemaintant', inCharge),
  get('shops/storereport', ({ employee, world }) =>
    found(
      world
        .storesOf(employee.employeeId)
        .map((store) => ({ ...store, provinceCode: 79, itemName: `${store.shopCode} ${store.shopName}` })),
    ),
  ),
  get('shops/province', ({ world }) => found(provincesOf(world.stores))),
  get('shops/datacreate', () => found([])),
  get('shops/confignewstore', () => found(storeForm)),
  get('shops/getstoreinfo', chosenStore),
  get('shops/regionall', () => found(regionTree())),
  get('shops/getlistconfirm', waiting),
  post('shops/createstore', 'twice', save),
  post('shops/confirmnewstore', 'twice', decide),
];
