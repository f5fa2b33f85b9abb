/*
 * Makes the figures that managers see: sell-in by group, the market, targets by type and stock
 * movement. Each function seeds a generator from the requested month, with the tab or shop where
 * one applies, so a repeated request draws the same figures. Sell-in is drawn as flat sales,
 * filtered and then grouped twice. The other answers are built row by row, with nested details as
 * JSON text.
 */
import { dayNumber, shownDay } from '../../clock.ts';
import { personName } from '../../data/people.ts';
import { brands, categoryList } from '../../data/products.ts';
import { inTurn, random } from '../../data/random.ts';
import { chains } from '../../data/stores.ts';
import { distributors } from '../../data/tables.ts';
import type { World } from '../../data/world.ts';
import { type Call, found, get, post } from '../../request.ts';

const money = (value: number) => value.toLocaleString('en');
/**
 * Rounds to one decimal by working in thousandths: 1 of 3 gives 333 / 10 = 33.3. The whole has to
 * be other than 0, or the result is NaN or Infinity.
 */
export const percentOf = (part: number, whole: number) => Math.round((part * 1000) / whole) / 10;
/**
 * The first entry of brands decides which products count, so the order of that list matters.
 */
const ownProducts = ({ products }: World) => products.filter(({ type }) => type === brands[0]?.id);

export interface SellInFilter {
  shopId: number;
  yearValue: number;
  monthValue: number;
  tagView: 'Dealer' | 'Store' | 'WorkDate' | 'Employee';
}

/** Returns the sell-in of a month, up to today. */
function salesOf(call: Call<SellInFilter>) {
  const { shopId, yearValue, monthValue } = call.body;
  // Twelve months to a year give each month its own seed: March 2024 is 2024 * 12 + 3 = 24291.
  const { between } = random(yearValue * 12 + monthValue);
  // This is day 0 of the month, such as 20240300. Adding 1 to 28 gives a date that exists in
  // February too.
  const firstDay = yearValue * 10_000 + monthValue * 100;
  const products = ownProducts(call.world);
  const sellers = Array.from({ length: 4 }, (_, index) => personName(random(index + 1)));
  // The full set is drawn before the filter, so choosing a shop or reaching a later day never
  // changes the other sales.
  const sales = Array.from({ length: 400 }, () => {
    // This one index selects the store, the dealer and the seller, so a store keeps the same
    // dealer and seller in all its sales. Index 5 has seller 5 % 4 = 1.
    const storeIndex = between(0, 23);
    const store = inTurn(call.world.everyStore, storeIndex);
    const day = firstDay + between(1, 28);
    const [seller, quantity] = [storeIndex % sellers.length, between(1, 9)];
    const { productName, price } = inTurn(products, between(0, 60));
    const dealer = inTurn(distributors, storeIndex);
    return {
      shopId: store.shopId,
      keys: { Dealer: dealer.dealerId, Store: store.shopId, WorkDate: day, Employee: seller },
      names: {
        Dealer: dealer.dealerName,
        Store: store.shopName,
        WorkDate: shownDay(day),
        Employee: sellers[seller],
      },
      quantity,
      price: Number(price),
      productName,
    };
  });
  // A shopId of 0 keeps all shops. Grouping preserves the order set here, by seller and then by
  // day, within each group.
  return sales
    .filter((sale) => sale.keys.WorkDate <= dayNumber() && (!shopId || sale.shopId === shopId))
    .sort((one, other) => one.keys.Employee - other.keys.Employee || one.keys.WorkDate - other.keys.WorkDate);
}
type Sale = ReturnType<typeof salesOf>[number];

const icons = {
  Dealer: 'business-outline',
  Store: 'storefront-outline',
  WorkDate: 'calendar-outline',
  Employee: 'person',
};
/**
 * Names the second level of grouping for each view. It has to differ from the view itself, or each
 * group would hold just one copy of itself.
 */
const inside = { Dealer: 'Store', Store: 'WorkDate', WorkDate: 'Store', Employee: 'Store' } as const;

const totalOf = (sales: readonly Sale[]) =>
  `${money(sales.reduce((sum, { quantity, price }) => sum + quantity * price, 0))} VNĐ`;
/**
 * Sorting subtracts the keys, so they have to be numbers; dates then run from the oldest. A group
 * exists only if it has a sale, so its first sale can supply the name.
 */
const groupsBy = (sales: readonly Sale[], view: SellInFilter['tagView']) =>
  [...Map.groupBy(sales, ({ keys }) => keys[view])].sort(([one], [other]) => one - other);

/**
 * Nests three levels: the chosen view, the level inside it, and the single sales. In the Dealer
 * view these are dealers, their stores and the sales of each store. Both totals are summed from
 * the sales below them.
 */
export const sellInGroups = (call: Call<SellInFilter>) => {
  const { tagView } = call.body;
  return groupsBy(salesOf(call), tagView).map(([g1, sales]) => ({
    g1,
    n1: sales[0]?.names[tagView],
    subn1: `${sales.length} đơn hàng`,
    iconG1: icons[tagView],
    totalSaleValue: totalOf(sales),
    isChoose: 0,
    DataSubGroup: groupsBy(sales, inside[tagView]).map(([g2, lines]) => ({
      g2,
      n2: lines[0]?.names[inside[tagView]],
      iconG2: icons[inside[tagView]],
      TotalSaleValue: totalOf(lines),
      isProductList: 0,
      isChoose: 0,
      DataSubGroup: lines.map(({ keys, names, quantity, price, productName }) => ({
        EmployeeId: keys.Employee,
        n3: names.Employee,
        WorkDate: keys.WorkDate,
        DateView: names.WorkDate,
        SaleValue: quantity * price,
        ProductName: productName,
        OrderValue: quantity,
        Price: money(price),
        SalePrice: money(quantity * price),
        UnitPrice: 'VNĐ',
      })),
    })),
  }));
};

const figures = [
  { type: 'Doanh số bán ra', unit: ' đ', most: 1_250_000_000 },
  { type: 'Số lượng bán ra', unit: ' máy', most: 4000 },
  { type: 'Cửa hàng có bán', unit: '', most: 400 },
  { type: 'Trưng bày đạt chuẩn', unit: '', most: 300 },
  { type: 'Thị phần', unit: '%', most: 60 },
];

/** The whole market, and one province of it. */
const marketOverview = ({ header }: Call) => {
  const { between } = random(Number(header('year')) * 12 + Number(header('month')));
  // The percentage is taken from the numbers before they become text. A bound of 60 gives a target
  // from 30 to 60 and an actual figure from 20 to 60.
  const drawn = (most: number) => {
    const [target, actual] = [between(Math.ceil(most / 2), most), between(Math.ceil(most / 3), most)];
    return { target: money(target), actual: money(actual), percent: `${percentOf(actual, target)}%` };
  };
  return found(
    [0, 79].flatMap((provinceCode) =>
      figures.map(({ type, unit, most }) => {
        const { target, actual, percent } = drawn(most);
        const dataDetails = [1, 2, 3, 4].map((week) => {
          // A week gets a draw of its own with a quarter of the bound, so 4000 for the month
          // becomes 1000.
          const part = drawn(Math.ceil(most / 4));
          const values = { TargetValue: part.target, ActualValue: part.actual, PercentText: part.percent };
          return { RTime: `Tuần ${week}`, ...values, Unit: unit };
        });
        return {
          type,
          unit,
          targetValue: target,
          actualValue: actual,
          percentText: percent,
          provinceCode,
          dataDetails: JSON.stringify(dataDetails),
        };
      }),
    ),
  );
};

const targetTabs = [
  { id: 1, name: 'Theo đại lý', typeData: 'SELLOUTTARGETBYDEALER' },
  { id: 2, name: 'Theo ngành hàng', typeData: 'SELLOUTTARGETBYCATEGORY' },
  { id: 3, name: 'Theo khu vực', typeData: 'SELLOUTTARGETBYAREA' },
];
/**
 * The keys have to equal the typeData of the tabs, since the request sends that value to choose
 * its names.
 */
const targetNames: Record<string, readonly string[]> = {
  SELLOUTTARGETBYDEALER: chains,
  SELLOUTTARGETBYCATEGORY: categoryList.map(({ name }) => name),
  SELLOUTTARGETBYAREA: ['Thành phố Hồ Chí Minh', 'Đông Nam Bộ', 'Tây Nam Bộ', 'Miền Trung', 'Miền Bắc'],
};

const targetsByType = ({ body, world }: Call<{ year: number; month: number; typeDashboard: string }>) => {
  const tab = targetTabs.findIndex(({ typeData }) => typeData === body.typeDashboard);
  // The last digit of the seed is the tab, so tabs and months don't collide: March 2024 with tab 1
  // gives 242911.
  const { between } = random((body.year * 12 + body.month) * 10 + tab);
  // The percentage comes from the sums and isn't an average: 50 of 100 and 270 of 300 give 320 of
  // 400, which is 80 and not 70. Details and rows both have the two fields, so it serves both
  // levels.
  const summed = (parts: { totalTarget: number; totalActual: number }[]) => {
    const sumOf = (field: 'totalTarget' | 'totalActual') => parts.reduce((sum, part) => sum + part[field], 0);
    return figuresOf(sumOf('totalTarget'), sumOf('totalActual'));
  };
  const figuresOf = (totalTarget: number, totalActual: number) => ({
    titleTarget: 'Chỉ tiêu',
    totalTarget,
    unitTarget: ' triệu',
    titleActual: 'Đạt được',
    totalActual,
    unitActual: ' triệu',
    titlePercent: 'Tỉ lệ',
    totalPercent: percentOf(totalActual, totalTarget),
    unitPercent: '%',
  });
  const rows = (targetNames[body.typeDashboard] ?? []).map((n2, index) => {
    // A row has at most 8 details and starts at index * 8, so the positions of two rows don't
    // overlap: row 0 uses 0 to 7 and row 1 starts at 8.
    const details = Array.from({ length: between(2, 8) }, (_, detailIndex) => {
      const { shopName, shopCode, address } = inTurn(world.everyStore, index * 8 + detailIndex);
      return {
        n1: shopName,
        c1: shopCode,
        s1: address,
        EmployeeName: personName(random(index * 8 + detailIndex)),
        EmployeeCode: ` (NV${200 + index * 8 + detailIndex})`,
        ...figuresOf(between(50, 400), between(20, 420)),
      };
    });
    return {
      g1: index < 4 ? 1 : 2,
      n1: index < 4 ? 'Nhóm trọng điểm' : 'Nhóm mở rộng',
      n2,
      c1: `${tab + 1}0${index + 1}`,
      DealerId: index + 1,
      titleStore: 'Cửa hàng: ',
      TotalStore: details.length,
      titleEmployee: 'Nhân viên: ',
      TotalEmployee: details.length,
      ...summed(details),
      DataById: JSON.stringify(details),
    };
  });
  const shopQuantity = rows.reduce((sum, { TotalStore }) => sum + TotalStore, 0);
  const total = { titleStore: 'Số cửa hàng', shopQuantity, ...summed(rows) };
  return found([{ tabConfig: JSON.stringify(targetTabs), dataById: JSON.stringify(rows), ...total }]);
};

/** The stock of each product through a month. Some products were never counted. */
const stockMovement = (call: Call<{ year: number; month: number; shopId: number }>) => {
  const { year, month, shopId } = call.body;
  // The shop fills the last four digits of the seed, so shops below 10,000 have separate figures
  // for each month.
  const { between } = random((year * 12 + month) * 10_000 + shopId);
  return found(
    ownProducts(call.world).map(({ productName }, index) => {
      // The products at index 6, 13, 20 and so on get null figures and take no draws.
      if (index % 7 === 6)
        return { productName, fistStock: null, sellOutByMonth: null, sellInByMonth: null, lastStock: 0 };
      const [fistStock, sellInByMonth] = [between(0, 30), between(0, 20)];
      // Sales are limited to the opening stock plus the intake, so the last stock can't be
      // negative: 12 + 8 - 5 = 15.
      const sellOutByMonth = between(0, fistStock + sellInByMonth);
      return {
        productName,
        fistStock,
        sellOutByMonth,
        sellInByMonth,
        lastStock: fistStock + sellInByMonth - sellOutByMonth,
      };
    }),
  );
};

export const managersRequests = [
  get('dashboard/maketoverview', marketOverview),
  post('dashboard/dashboardbytype', 'twice', targetsByType),
  post('dashboard/summaryssub', 'twice', stockMovement),
];
