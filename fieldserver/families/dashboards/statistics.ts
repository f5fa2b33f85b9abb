import { dayNumber, dayText, lastMonths, now, timeText } from '../../clock.ts';
import { personName, phoneOf } from '../../data/people.ts';
import { brands, categoryList, type ProductRow } from '../../data/products.ts';
import { inTurn, type Random, random } from '../../data/random.ts';
import { chains } from '../../data/stores.ts';
import type { World } from '../../data/world.ts';
import { type Call, found, get, post } from '../../request.ts';
import { homeItems } from './items.ts';
import { percentOf, type SellInFilter, sellInGroups } from './managers.ts';

/** The source of a store's figures. They depend on the store and the month, so a second request gets the same ones. */
interface Store {
  shopId: number;
  draw: Random;
  world: World;
  base: string;
}

const storeOf = (shopId: number, { world, base }: Call): Store => ({
  shopId,
  draw: random(shopId * 100 + (Math.floor(dayNumber() / 100) % 100)),
  world,
  base,
});

const day = (back: number) => dayText(dayNumber(-back));
/** The names of the last months, the latest one last. */
const monthNames = (count: number) =>
  lastMonths(count)
    .map(({ month }) => `Tháng ${month}`)
    .reverse();

const targets = ({ between }: Random, from: number, to: number) =>
  monthNames(3).map((RTime) => {
    const [Target, Actual] = [between(from, to), between(Math.round(from * 0.6), to)];
    return { RTime, Target, Actual, Percent: percentOf(Actual, Target) };
  });

const outOfStock = ({ between }: Random) =>
  monthNames(3).map((RTime) => {
    const [Target, Actual] = [between(50, 64), between(1, 12)];
    return { RTime, Target, Actual, Percent: percentOf(Actual, Target) };
  });

/** Targets by category, with the totals. */
const targetsByGroup = (draw: Random, flags: object) =>
  categoryList.slice(0, 3).flatMap(({ name }) => {
    const rows = ['Phổ thông', 'Cao cấp'].map((RTime) => {
      const [Target, Actual, Sell] = [draw.between(10, 40), draw.between(6, 40), draw.between(0, 20)];
      return { RTime, Target, Actual, Sell, Percent: percentOf(Actual, Target) };
    });
    const sumOf = (field: 'Target' | 'Actual' | 'Sell') => rows.reduce((sum, row) => sum + row[field], 0);
    const totals = {
      RGroup: name,
      totalTargetByCate: sumOf('Target'),
      totalActualByCate: sumOf('Actual'),
      totalSellByCate: sumOf('Sell'),
      totalPercentByCate: percentOf(sumOf('Actual'), sumOf('Target')),
      isShowSubCate: 1,
      ...flags,
    };
    return rows.map((row) => ({ ...row, ...totals }));
  });

const photos = (types: readonly string[], note: string) =>
  types.flatMap((photoType, type) =>
    [0, 1, 2].map((index) => ({
      photoPath: `/uploaded/demo/${type * 3 + index}.png`,
      photoNote: `${note} ${type * 3 + index + 1}`,
      photoType,
      guiid: `${type}`,
      photoDate: dayNumber(-type),
    })),
  );

/** Products of the first brand, by category. */
const productsOf = ({ world }: Store, count: number) =>
  world.products
    .filter(({ type }) => type === brands[0]?.id)
    .slice(0, count)
    .toSorted((one, other) => Number(one.categoryId) - Number(other.categoryId));

const named = ({ categoryId, category, productName }: ProductRow) => ({
  CategoryId: categoryId,
  CategoryName: category,
  ProductName: productName,
});

interface Statistic {
  chartName: string;
  chartData: unknown;
  detailData?: unknown;
  dataPhoto?: unknown;
  listMonth?: unknown;
}

const sellIn = (chartName: string, store: Store): Statistic => ({
  chartName,
  chartData: targets(store.draw, 120, 180),
  detailData: productsOf(store, 12).map(({ productName, price }, index) => ({
    DealerId: Math.floor(index / 6) + 1,
    DealerName: `${inTurn(chains, Math.floor(index / 6))} phân phối`,
    Date: day(Math.floor(index / 3)),
    ShopName: store.world.everyStore.find(({ shopId }) => shopId === store.shopId)?.shopName,
    OrderNo: `HD${store.shopId}${index + 10}`,
    ProductName: productName,
    Price: price,
    PriceNPP: Math.round(Number(price) * 0.9),
    OrderValue: store.draw.between(1, 9),
  })),
});

const shareGroups = ['Tivi', 'Tủ lạnh', 'Máy giặt'];

const statistics: Record<string, (store: Store) => Statistic> = {
  WORKINGPLAN: ({ draw }) => ({
    chartName: 'Lịch làm việc trong tuần',
    chartData: ['Tivi', 'Tủ lạnh', 'Máy giặt'].map((CategoryName, index) => ({
      FullName: index === 2 ? 'Chưa có nhân viên' : personName(draw),
      CategoryName,
      EmployeeId: index === 2 ? 0 : 200 + index,
      ShiftName: index ? 'OFF' : 'Ca sáng',
      TimeShift: index ? '' : '08:00 - 16:00',
      DataPlan: JSON.stringify(
        Array.from({ length: 7 }, (_, ahead) => ({
          DayOfWeekVN: inTurn(
            ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'],
            new Date(day(-ahead)).getUTCDay(),
          ),
          Date: day(-ahead),
          ShiftType: inTurn(['Ca sáng', 'Ca chiều', 'OFF'], ahead + index),
          TimeShift: inTurn(['08:00 - 16:00', '13:00 - 21:00', ''], ahead + index),
        })),
      ),
    })),
  }),
  SELLOUT: ({ draw }) => ({
    chartName: 'Số bán ra theo ngành hàng',
    chartData: targetsByGroup(draw, {}),
    listMonth: monthNames(3),
  }),
  SELLOUT_BYMONTH: (store) => ({
    chartName: 'Số bán ra theo tháng',
    chartData: targets(store.draw, 900_000_000, 1_500_000_000),
    detailData: productsOf(store, 12).map((product, index) => ({
      ...named(product),
      SellDate: day(index % 2),
      ContactName: personName(store.draw),
      Phone: phoneOf(index + 1),
      Price: product.price,
      Quantity: store.draw.between(1, 3),
    })),
  }),
  SELLIN: (store) => sellIn('Số nhập vào', store),
  SELLIN_BYMONTH: (store) => sellIn('Số nhập vào theo tháng', store),
  DISPLAY: ({ draw }) => ({
    chartName: 'Trưng bày',
    chartData: targetsByGroup(draw, { isShowhaveTarget: 1, isShowHaveSellout: 1 }),
  }),
  INVENTORY: (store) => ({
    chartName: 'Tồn kho',
    chartData: [
      {
        ALable: `${store.draw.between(80, 160)} sản phẩm`,
        ALable2: `${store.draw.between(10, 30)} model`,
        QLable: 'Hàng trưng bày: ',
        AQuantity: store.draw.between(10, 40),
      },
    ],
    detailData: productsOf(store, 30).map((product) => ({ ...named(product), Stock: store.draw.between(0, 12) })),
  }),
  INVENTORY_TARGET: (store) => ({
    chartName: 'Tồn kho theo chỉ tiêu',
    chartData: targetsByGroup(store.draw, { isShowhaveTarget: 1 }),
    detailData: productsOf(store, 20).map((product) => ({ ...named(product), Stock: store.draw.between(0, 12) })),
    dataPhoto: photos(['Kho', 'Quầy trưng bày'], 'Tồn kho'),
  }),
  PROMOTION: ({ draw }) => ({
    chartName: 'Chương trình khuyến mãi',
    chartData: monthNames(3).map((RTime) => ({ RTime, Actual: draw.between(1, 6) })),
    detailData: ['Tivi', 'Tivi', 'Tủ lạnh', 'Tủ lạnh'].map((CategoryName, index) => ({
      CategoryName,
      FromDate: day(20 - index),
      ToDate: day(-10 - index),
      Content: inTurn(['Giảm 10% khi mua kèm loa', 'Tặng gói vệ sinh một năm', 'Thu cũ đổi mới'], index),
    })),
    dataPhoto: photos(['Khuyến mãi', 'Bảng giá'], 'Khuyến mãi'),
  }),
  ISSUE: ({ draw }) => ({
    chartName: 'Vấn đề tại cửa hàng',
    chartData: monthNames(3).map((RTime) => ({ RTime, Actual: draw.between(0, 4) })),
    dataPhoto: photos(['Hỏng hóc', 'Khác'], 'Kệ bị hỏng'),
  }),
  DISPLAY_COMPETITOR: ({ draw }) => ({
    chartName: 'Trưng bày so với đối thủ',
    chartData: categoryList.slice(0, 2).flatMap(({ id, name }) => {
      const [own, others] = [
        [draw.between(5, 20), draw.between(5, 20)],
        [draw.between(10, 40), draw.between(10, 40)],
      ].map(([common = 0, costly = 0]) => [common, costly, common + costly]) as [number[], number[]];
      const shares = own.map((count, index) => percentOf(count, count + (others[index] ?? 0)));
      return ['phổ thông', 'cao cấp'].map((kind, index) => ({
        isMarketShare: 1,
        CategoryId: id,
        CategoryName: name,
        SubCatId: id * 10 + index,
        SubCatName: `${name} ${kind}`,
        TotalH: own[index],
        TotalC: others[index],
        MarketShare: shares[index],
        TotalHByCate: own[2],
        TotalCByCate: others[2],
        TotalPercentByCate: shares[2],
      }));
    }),
    detailData: categoryList.slice(0, 2).flatMap(({ id, name }) =>
      brands.slice(0, 3).flatMap((brand) =>
        ['phổ thông', 'cao cấp'].map((kind) => ({
          categoryId: id,
          category: name,
          competitorId: brand.id,
          competitorName: brand.name,
          refName: `${name} ${kind}`,
          display: draw.between(1, 12),
        })),
      ),
    ),
    dataPhoto: photos(
      brands.slice(0, 2).map(({ name }) => name),
      'Trưng bày',
    ),
  }),
  OOS: (store) => ({
    chartName: 'Hàng hết',
    chartData: outOfStock(store.draw),
    detailData: productsOf(store, 20).map((product, index) => ({ ...named(product), OOS: index % 4 ? 0 : 1 })),
  }),
  FREQUENCY: ({ draw, base }) => {
    const [Actual, Target] = [draw.between(4, 14), 12];
    return {
      chartName: 'Tần suất ghé thăm',
      chartData: [
        {
          Actual,
          Target,
          percentValue: Math.round((Actual * 100) / Target),
          employeeId: 101,
          linkResult: `${base}web/page?from=frequency`,
          lstAttendant: [0, 1, 2, 3].map((index) => ({
            EmployeeId: index < 2 ? 101 : 103,
            EmployeeCode: index < 2 ? 'QL00101' : 'QL00103',
            EmployeeName: index < 2 ? 'Nguyễn Thị Thu Hà' : 'Lê Minh Anh',
            DayWorking: day(index + 1),
            timeWorking: `${draw.between(1, 7)} giờ ${draw.between(10, 59)} phút`,
          })),
        },
      ],
    };
  },
  SYNTHESIS_REPORT: (store) => ({
    chartName: 'Tổng hợp sản phẩm',
    chartData: {
      numColumn: 3,
      column1: 'Trưng bày',
      column2: 'Tồn',
      column3: 'Bán',
      column4: null,
      itemField1: 'Display',
      itemField2: 'Stock',
      itemField3: 'Sold',
      itemField4: null,
    },
    detailData: productsOf(store, 60).map((product, index) => ({
      ...named(product),
      SubCatId: product.subCatId,
      SubCatName: product.subCategory,
      ...(index % 3 && { Display: store.draw.between(0, 4), Stock: store.draw.between(0, 12) }),
      Sold: index % 3 ? store.draw.between(0, 5) : null,
    })),
  }),
  DISPLAY_SHARE: (store) => ({
    chartName: 'Thị phần trưng bày',
    chartData: shareGroups.map((GroupName, index) => ({
      GroupId: index + 1,
      GroupName,
      DataDetail: brands.slice(0, 5).map(({ name }) => {
        const value = store.draw.between(3, 30);
        return { label: name, value, sumValue: value };
      }),
    })),
    detailData: productsOf(store, 12).map(({ productCode, subCategory }, index) => ({
      GroupView: inTurn(shareGroups, index),
      GroupName: subCategory,
      ProductName: productCode,
      PastDisplay: store.draw.between(0, 6),
      CurrentDisplay: store.draw.between(0, 6),
      TitleGroup: 'Nhóm',
      TitleModel: 'Model',
      TitlePW: 'Tuần trước',
      TitleCW: 'Tuần này',
    })),
  }),
  DISPLAYSHARE_BYTYPE: ({ draw }) => {
    const line = (itemName: string, groupOrder: number, dataGroup?: object[]) => {
      const [actual, target] = [draw.between(20, 1500), draw.between(20, 3000)];
      return {
        itemId: itemName,
        itemName,
        actual,
        target,
        percentValue: percentOf(actual, actual + target),
        groupOrder,
        dataGroup,
      };
    };
    return {
      chartName: 'Thị phần theo loại',
      chartData: shareGroups.map((name) =>
        line(name, 1, [line('Cao cấp', 2, [line('Trên 20 triệu', 0)]), line('Phổ thông', 2)]),
      ),
    };
  },
  OOS_GROUP: (store) => {
    const products = productsOf(store, 12);
    return {
      chartName: 'Hàng hết theo nhóm',
      chartData: [...Map.groupBy(products, ({ category }) => category)].map(([GroupMain, rows]) => ({
        GroupMain,
        OOSProducts: rows.map(({ productCode }) => productCode).join(', '),
      })),
      detailData: products.map(({ category, productName, productCode }) => ({
        GroupList: category,
        ProductName: productName,
        ProductCode: productCode,
        OOSDays: store.draw.between(1, 30),
        TitleGroup: 'Nhóm',
        TitleModel: 'Sản phẩm',
        TitleValue: 'Số ngày',
      })),
    };
  },
};

const json = (value: unknown) => value && JSON.stringify(value);

const statisticsOf = (call: Call) => {
  // Without a store, the request comes from the home.
  if (!call.header('ShopId')) return found(homeItems(call));
  const store = storeOf(Number(call.header('ShopId')), call);
  return found(
    Object.entries(statistics).map(([pageName, make]) => {
      const { chartData, detailData, dataPhoto, ...rest } = make(store);
      return {
        pageName,
        ...rest,
        chartData: json(chartData),
        detailData: json(detailData),
        dataPhoto: json(dataPhoto),
      };
    }),
  );
};

const displayKinds = ['Kệ chính', 'Đảo trưng bày'];

/** The lines of a store's display reports, and their photos. */
const displayDetails: Record<string, (store: Store) => object[]> = {
  DISPLAYSHARE: ({ draw }) =>
    displayKinds.flatMap((tn1, kind) =>
      shareGroups.flatMap((n1) =>
        ['Phổ thông', 'Cao cấp'].flatMap((n2) =>
          brands.slice(0, 3).map(({ name }) => ({
            t1: kind + 1,
            tn1,
            n1,
            n2,
            n3: name,
            itemValue: draw.between(0, 20),
            isChooseTag: kind ? 0 : 1,
          })),
        ),
      ),
    ),
  DISPLAY: (store) =>
    displayKinds.flatMap((tn1, kind) =>
      [...Map.groupBy(productsOf(store, 60), ({ category }) => category)].map(([category, products], index) => ({
        t1: kind + 1,
        tn1,
        isChooseTag: kind ? 0 : 1,
        g1: index + 1,
        n1: category,
        subn1: `${products.length} sản phẩm`,
        iconG1: 'albums-outline',
        DataSubGroup: [...Map.groupBy(products, ({ subCategory }) => subCategory)].map(
          ([subCategory, rows], index) => ({
            g2: index + 1,
            n2: subCategory,
            isProductList: 1,
            isChoose: 0,
            DataSubGroup: rows.map(({ productName, price }, row) => ({
              ProductName: productName,
              isProductOOS: row % 5 === 4 ? 1 : 0,
              Quantity: store.draw.between(1, 5),
              DisplayArea: tn1,
              Price: Number(price).toLocaleString('en'),
              UnitPrice: 'VNĐ',
            })),
          }),
        ),
        isChoose: 0,
      })),
    ),
};

const displayPhotos = () =>
  displayKinds.flatMap((PhotoGroup) =>
    [0, 1, 2, 3].map((index) => ({
      PhotoGroup,
      photoMonth: 'Hình trong tháng',
      photoDate: day(Math.floor(index / 2)),
      photoTime: timeText(now() - Math.floor(index / 2) * 86_400_000),
      photoNote: index % 2 ? 'Sau khi sắp xếp' : null,
      photoPath: `/uploaded/demo/${index}.png`,
      isParent: index === 0,
    })),
  );

/** The details behind a figure, by the type of the dashboard. */
const detailsByType = (call: Call<SellInFilter & { dashboardType: string }>) => {
  if (call.body.dashboardType === 'SELLIN') return found(sellInGroups(call));
  const lines = displayDetails[call.body.dashboardType]?.(storeOf(call.body.shopId, call));
  return found(lines ? [{ jsonData: json(lines), jsonPhoto: json(displayPhotos()) }] : []);
};

export const statisticsRequests = [
  get('dashboard/getdata', statisticsOf),
  post('dashboard/detailbytype', 'twice', detailsByType),
];
