import { dayNumber, now, shownDay, timeText } from '../../clock.ts';
import { dueReports } from '../../data/menus.ts';
import { accounts, leads, personName, phoneOf } from '../../data/people.ts';
import { brands, categoryList } from '../../data/products.ts';
import { inTurn, type Random, random } from '../../data/random.ts';
import { chains } from '../../data/stores.ts';
import { distributors } from '../../data/tables.ts';
import { daysOf, isWorkday } from '../../data/timesheets.ts';
import { type Call, found, get, post } from '../../request.ts';
import { asked, askedKey } from '../messages.ts';

/** The days of the month in the headers, "YYYYMMDD". */
const daysAsked = ({ header }: Call) => daysOf(header('Year') + header('Month').padStart(2, '0'));

/** The sell-out or the sell-in of a month, the newest day first. */
const salesByDay = (call: Call) => {
  const { header, world, employee } = call;
  const [year, month, shopId] = [Number(header('Year')), Number(header('Month')), Number(header('ShopId'))];
  const isSellIn = header('DashboardType') === 'SELLIN';
  const { between, pick } = random(year * 100 + month + shopId * 7 + (isSellIn ? 1 : 0));
  const stores = world.stores.filter((store) => !shopId || store.shopId === shopId);
  const own = world.products.filter(({ type }) => type === brands[0]?.id);
  const sale = ({ shopId: ShopId, shopName: ShopName }: (typeof stores)[number]) => {
    const { productId, productName, price, categoryName, division } = pick(own);
    return {
      ShopId,
      ShopName,
      EmployeeName: employee.employeeName,
      ContactName: isSellIn ? pick(distributors).dealerName : personName({ between, pick }),
      Phone: phoneOf(between(1, 999)),
      ProductId: productId,
      ProductName: productName,
      Category: categoryName,
      CategoryVN: categoryName,
      CompetitorName: division,
      Price: price,
      PriceNPP: Math.round(Number(price) * 0.9),
      Quantity: between(1, 4),
      Incentive: between(0, 2) * 50_000,
      listPhoto: isSellIn || between(0, 1) ? [] : [{ photoPath: `uploaded/demo/store-${between(0, 6)}.png` }],
    };
  };
  const past = daysAsked(call)
    .map(Number)
    .filter((day) => day <= dayNumber());
  const days = past.map((day) => {
    const sold = Array.from({ length: between(1, 3) }, () => pick(stores)).filter((store) => !!store);
    const lines = sold.flatMap((store) => Array.from({ length: between(1, 3) }, () => sale(store)));
    return { sellDate: shownDay(day), sellOutDetail: JSON.stringify(lines) };
  });
  return found(days.reverse());
};

const team = 200;
const monthOf = ({ header }: Call) => random(Number(header('Year')) * 100 + Number(header('Month')));
/** The same people in every month. */
const people = Array.from({ length: team }, (_, index) => ({
  employeeId: 1000 + index,
  employeeCode: `QL${String(1000 + index).padStart(5, '0')}`,
  employeeName: personName(random(index)),
}));

const attendances = (call: Call) => {
  const { between } = monthOf(call);
  const workdays = daysAsked(call).filter(isWorkday);
  const past = workdays.filter((day) => Number(day) < dayNumber()).length;
  const table = people.map(({ employeeId }) => ({
    employeeId,
    groupName: 'Ngày công',
    actual: Math.max(0, past - between(0, 4)),
    target: workdays.length,
  }));
  return found({ table });
};

const money = (millions: number) => (millions * 1_000_000).toLocaleString('en');
const percentOf = (part: number, whole: number) => Math.round((part / whole) * 100);

const atStore = ({ between }: Random, { world }: Call, index: number) => {
  const targets = categoryList.slice(0, 5).map(({ name: CategoryName }) => {
    const [Target, Actual] = [between(10, 40), between(2, 44)];
    return { CategoryName, Target, Actual, PercentValue: percentOf(Actual, Target) };
  });
  const sold = targets.map(({ CategoryName, Actual }) => ({
    CategoryName,
    TQuantityByDay: between(0, 3),
    TQuantityByCate: Actual,
  }));
  const whole = targets.reduce((sum, { Target }) => sum + Target, 0);
  const done = targets.reduce((sum, { Actual }) => sum + Actual, 0);
  const products = world.products.slice(index, index + 20).toSorted((a, b) => Number(a.subCatId) - Number(b.subCatId));
  const synthesis = {
    pageName: 'SYNTHESIS',
    chartName: 'Thống kê tổng hợp',
    chartData: JSON.stringify({
      ...{ numColumn: 2, column1: 'Trưng bày', itemField1: 'display', column2: 'Tồn kho', itemField2: 'stock' },
    }),
    detailData: JSON.stringify(
      products.map(({ categoryId, categoryName, subCatId, subCategory, productName }) => ({
        ...{ CategoryId: categoryId, CategoryName: categoryName, SubCatId: subCatId, SubCatName: subCategory },
        ...{ ProductName: productName, display: between(0, 4), stock: between(0, 30) },
      })),
    ),
  };
  return {
    shopName: inTurn(world.stores, index).shopName,
    titleTarget: 'Chỉ tiêu tháng: ',
    valueTarget: `${done}/${whole}`,
    tPercent: percentOf(done, whole),
    categoryTarget: JSON.stringify(targets),
    productInfo: JSON.stringify([synthesis]),
    dataDetail: JSON.stringify(sold),
    tQuantityByDay: sold.reduce((sum, { TQuantityByDay }) => sum + TQuantityByDay, 0),
    tQuantityByShop: done,
    tAmountByDay: money(between(0, 60)),
    tAmountByShop: money(between(200, 1250)),
  };
};

/** Every third employee works at two stores. Future months have no rows. */
const progress = (call: Call) => {
  const isToCome = Number(call.header('Year')) * 100 + Number(call.header('Month')) > dayNumber() / 100;
  if (isToCome) return found({ table: [] });
  const draw = monthOf(call);
  const table = people.flatMap((person, index) =>
    (index % 3 ? [index] : [index, index + 7]).map((store) => ({ ...person, ...atStore(draw, call, store) })),
  );
  return found({ table });
};

const states = [
  { groupName: 'Đã báo cáo', colorGroup: 'success' },
  { groupName: 'Đang báo cáo', colorGroup: 'yellow' },
  { groupName: 'Chưa báo cáo', colorGroup: 'danger' },
];

const displayStatus = ({ world }: Call) => {
  const draw = random(dayNumber());
  return found(
    world.stores.map((store, index) => ({
      ...store,
      ...inTurn(states, draw.between(0, 2)),
      // Some have never been reported on.
      ...(index % 9 && { updateBy: personName(draw), lastUpdate: timeText(now() - draw.between(1, 9_000) * 60_000) }),
      headCountType: index % 3 ? 'PC Shop' : 'Non-PC Shop',
      reportId: dueReports[0],
    })),
  );
};

/** Returns the employees who have a store in their plan. Most other stores have one employee without an account. */
const atWork = ({ header, state, world }: Call) => {
  const [shopId, reportId] = [Number(header('shopId')), Number(header('reportId'))];
  const planned = accounts
    .filter(({ id, groupType }) => !leads(groupType) && world.storesOf(id).some((store) => store.shopId === shopId))
    .map(({ id, name }) => ({ employeeId: id, employeeName: name }));
  const other = { employeeId: shopId, employeeName: personName(random(shopId)) };
  const employees = planned.length || shopId % 4 === 0 ? planned : [other];
  return found(
    employees.map((employee) => ({
      ...employee,
      shopId,
      reportId,
      employeeCode: `QL${String(employee.employeeId).padStart(5, '0')}`,
      statusDisplay: 'Chưa hoàn thành báo cáo trưng bày',
      isSended: asked(state).get(askedKey({ ...employee, shopId })) ? 1 : 0,
    })),
  );
};

type Pair = [number, number];

/** Returns a request for sell-out figures, with a row for each name. */
const series = (name: string, seed: number, namesOf: (call: Call) => (string | null | undefined)[]) =>
  post(`dashboard/${name}`, 'twice', (call) => {
    const { between } = random(seed + dayNumber());
    const rows = namesOf(call).map((lableName) => {
      const [target, actual] = [between(300, 900), between(150, 1250)].map((millions) => millions * 1_000_000) as Pair;
      return { lableName, target, actual, percent: actual / target, percentText: `${percentOf(actual, target)}%` };
    });
    return found(rows);
  });

export const salesRequests = [
  get('dashboard/detail/bymonth', salesByDay),
  get('dashboard/progressattendant', attendances),
  get('dashboard/progressreport', progress),
  get('dashboard/displaystatus', displayStatus),
  get('dashboard/requiredreport', atWork),
  series('glnmanagernw', 1, () => ['Toàn quốc']),
  series('glnmanagerbyregion', 2, () => ['Miền Bắc', 'Miền Trung', 'Đông Nam Bộ', 'Miền Tây']),
  series('glnmanagerbydealer', 3, () => chains),
  series('glnmanagerbycate', 4, () => categoryList.map(({ name }) => name)),
  series('glnmanagertopstore', 5, ({ world }) => world.stores.slice(0, 10).map(({ shopName }) => shopName)),
  series('glnmanagertopsku', 6, ({ world }) => world.products.slice(0, 10).map(({ productCode }) => productCode)),
];
