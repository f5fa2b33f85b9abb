/*
 * Answers the requests of the home screen with cards, charts and travel figures. A summary request
 * names a code in a header, and a table maps that code to the function that makes its rows.
 * Attendance and travel are worked out from the employee's visits, while most other figures are
 * constants or draws from a generator seeded with the day, so they stay the same until the day
 * changes. The draws share one sequence per request, so changing their order changes the figures.
 * Nested lists travel as JSON text inside the JSON answer.
 */
import { dayNumber, dayText, hoursText, lastMonths, shownDay } from '../../clock.ts';
import { leads } from '../../data/people.ts';
import { type Random, random } from '../../data/random.ts';
import { daysOfWeek } from '../../data/shiftPlans.ts';
import type { StoreRow } from '../../data/stores.ts';
import { daysOf, isWorkday } from '../../data/timesheets.ts';
import { type Call, editionOf, found, get } from '../../request.ts';
import { type Visit, visitsOf } from '../visits.ts';
import { percentOf } from './managers.ts';

const inPages = ['ATTENDANT', 'SELLOUT', 'SELLOUTBYCATE', 'SUMMARYSELLBYDAY', 'TARGETBY'];
const inTabs = ['SELLIN', 'KPI5', 'BYMONTH', 'TARGET', 'ROUTING', 'SSUB', 'TARGETROW', 'STATUS', 'WORKING'];
/**
 * An edition without an entry here gets inPages followed by inTabs.
 */
const menus: Record<string, string[]> = {
  jorvek: inPages,
  volna: inPages,
  dv: inPages,
  myrro: ['ATTENDANT', 'SELLOUT', 'SELLIN', 'ROUTING', 'TARGETBY'],
};
/**
 * ATTENDANT has to stay at index 1, because MENUFORM removes it by position for the captioned
 * editions.
 */
const statistics = ['STATISTICSDAILY', ...inPages, 'SELLOUTBYHIEND', 'SELLOUTBYWEEK', 'TARGETBYSR'];

/**
 * Quotes the codes and joins them with commas but adds no brackets: A and B become "A","B".
 */
const menuOf = (codes: string[]) => [{ menuList: codes.map((code) => JSON.stringify(code)).join() }];

/**
 * The fixed locale keeps the commas whatever the server's own locale is: 1250000 becomes
 * "1,250,000".
 */
const grouped = (value: number) => value.toLocaleString('en');
/** Returns a random amount, by default one of a good month. */
const amount = ({ between }: Random, millions = 1250) => between(Math.round(millions * 0.8), millions) * 1_000_000;
/** The names of the last months, the current one last. */
const months = (count: number) =>
  lastMonths(count)
    .map(({ month }) => `T${month}`)
    .reverse();
const categories = ['Tivi', 'Tủ lạnh', 'Máy giặt', 'Máy lạnh', 'Gia dụng'];

/** Editions whose attendance cards show `target` and `actual` as captions. Others show them as figures. */
const captioned = ['demo', 'tovrin', 'jotha', 'gln', 'velmar', 'bellun'];

/** The days of the current week, month and quarter. */
function periods(): [name: string, days: string[]][] {
  const today = String(dayNumber());
  // Counts the months of the year before the present quarter. In August, floor(7 / 3) * 3 is 6, so
  // the quarter is made of the months 07, 08 and 09.
  const before = Math.floor((Number(today.slice(4, 6)) - 1) / 3) * 3;
  const quarter = [1, 2, 3].map((month) => today.slice(0, 4) + String(before + month).padStart(2, '0'));
  return [
    ['Tuần này', daysOfWeek().map(String)],
    ['Tháng này', daysOf(today)],
    ['Quý này', quarter.flatMap(daysOf)],
  ];
}

/**
 * Gives one card for each period. The captions depend on the edition, but tValue and aValue carry
 * the figures in both cases.
 */
const attendance = (call: Call) => {
  const visitsOn = visitsOf(call, call.employee.employeeId);
  return periods().map(([titleName, days]) => {
    const planned = days.filter(isWorkday).length;
    // A day counts once however many visits it has. Days off with a visit count too, so the
    // percentage can pass 100.
    const done = days.filter((day) => visitsOn(Number(day)).length).length;
    const isCaptioned = captioned.includes(editionOf(call));
    return {
      dashboardName: isCaptioned ? `Chấm công ${titleName.toLowerCase()}` : 'Chấm công',
      titleName,
      target: isCaptioned ? 'Ngày kế hoạch' : planned,
      actual: isCaptioned ? 'Ngày đã làm' : done,
      tValue: planned,
      aValue: done,
      percent: percentOf(done, planned),
      descriptionActual: 'Đã làm',
      descriptionTarget: 'Kế hoạch',
    };
  });
};

const sales = (cname: string, draw: Random) => {
  const target = 1_250_000_000;
  // Against the fixed target, these bounds keep the percentage between 44.8 and 104.8.
  const sold = draw.between(560, 1310) * 1_000_000;
  const percent = percentOf(sold, target);
  return [
    {
      cname,
      targetValue: grouped(target),
      targetPercent: 100,
      actualPercent: percent,
      percentValue: percent,
      l1: 'Số lượng',
      v1: draw.between(40, 180),
      l2: 'Thành tiền',
      v2: grouped(sold),
    },
  ];
};

const salesByCategory = (draw: Random) => {
  // The rows at index 1 and 3 have no amount: undefined is left out of the JSON. They also skip
  // that draw, so a change to the condition shifts the figures of the rows after it.
  const rows = categories.map((category, index) => ({
    category,
    quantity: draw.between(5, 60),
    amount: index % 2 ? undefined : grouped(amount(draw)),
  }));
  // The total is summed from the rows, so they are made first, although the total leads the
  // returned list.
  const total = {
    isByCate: 1,
    title: 'Số bán theo ngành hàng',
    quantity: rows.reduce((sum, { quantity }) => sum + quantity, 0),
    unit: 'Đã bán',
    quantityTarget: 160,
    unitTarget: 'Chỉ tiêu',
  };
  return [total, ...rows];
};

const shareByCategory = (draw: Random) => [
  { title: 'Số bán theo ngành hàng' },
  ...categories.map((category) => {
    // The target lies between 1120 and 1400 million and the sales between 1000 and 1250 million,
    // so the percentage runs from 71.4 to 111.6.
    const [target, sold] = [amount(draw, 1400), amount(draw)];
    return {
      category,
      amountStr: grouped(target),
      actualAmountStr: grouped(sold),
      actualPercent: percentOf(sold, target),
    };
  }),
];

/**
 * Makes one point for each name, in the order of the names, which is the order along the axis.
 */
const series = (chartName: string, names: readonly string[], { between }: Random, unit = 1) =>
  names.map((xAxis) => {
    // The unit scales both figures and so cancels out in the percentage. Draws of 80 and 60 with a
    // unit of 12,500,000 give 1,000,000,000 and 750,000,000, which is 75%.
    const [target, actual] = [between(60, 100) * unit, between(30, 100) * unit];
    const targetPercent = percentOf(actual, target);
    return { chartName, xAxis, target, actual, confirm: Math.round(actual * 0.9), targetPercent };
  });

/**
 * The row with the title comes first and takes its draws before the plain rows continue the same
 * sequence.
 */
const targets = (title: string, world: Call['world'], draw: Random) => [
  {
    ...{ title, titleRow: 'Doanh số', actualByDay: amount(draw, 60), targetByDay: 50_000_000 },
    ...{ actualByWeek: amount(draw, 350), targetByWeek: 350_000_000 },
    // The application doesn't format the figures of the month.
    ...{ actualByMonth: grouped(amount(draw)), targetByMonth: '1,500,000,000' },
  },
  ...plainTargets(world, draw),
];

/**
 * The index selects what differs between the rows: the first has fixed figures for the day and the
 * units, the second has no figure for the week, and the third carries the stores as JSON text.
 */
const plainTargets = (world: Call['world'], { between }: Random) =>
  ['Doanh số (tỷ)', 'Số lượng', 'Cửa hàng có bán'].map((titleRow, index) => ({
    titleRow,
    actualByDay: index ? between(0, 9) : 1.25,
    targetByDay: index ? 10 : 2,
    actualByWeek: index === 1 ? '_' : between(10, 50),
    targetByWeek: 60,
    actualByMonth: between(50, 240),
    targetByMonth: 250,
    ...(index ? {} : { unit1: 'B', unit4: 'B' }),
    listStoreInactive: index === 2 ? JSON.stringify(world.stores.slice(0, 12).map(inactive)) : undefined,
  }));

/**
 * The employees are JSON text within a list that is itself turned into text, so a reader has to
 * parse twice.
 */
const inactive = ({ shopId, shopCode, shopName, address }: StoreRow) => ({
  ShopId: shopId,
  ShopCode: shopCode,
  ShopName: shopName,
  Address: address,
  LevelName: 'Hạng A',
  AreaVN: 'Miền Nam',
  listEmployee: JSON.stringify([{ EmployeeName: 'Võ Thanh Mai', EmployeeCode: 'QL00105' }]),
});

/** The visits of a day, with the ways between them. */
function travelled(day: number, visits: readonly Visit[]) {
  // The day is the seed, so the same visits get the same distances in the summary and in the
  // month's list.
  const { between } = random(day);
  // The slice drops the first visit, so index points at the visit before the current one. Three
  // visits make two legs; one visit or none makes an empty list.
  const legs = visits.slice(1).map(({ store }, index) => {
    // One draw sets both distance and duration, at four minutes per kilometre: 20 minutes gives "5
    // km", 5000 metres and 1200 seconds.
    const minutes = between(8, 45);
    return {
      Start_Address: visits[index]?.store.address,
      End_Address: store.address,
      Distance: { text: `${minutes / 4} km`, value: minutes * 250 },
      Duration: { text: `${minutes} phút`, value: minutes * 60 },
    };
  });
  // The plan is at least 2, so a day with one visit shows 1 of 2 and a day without visits 0 of 2.
  // The legs are summed in metres and divided into kilometres. Here routeInfo is already text but
  // details is still a list, which each caller handles in its own way.
  return {
    workDate: shownDay(day),
    startWork: `${dayText(day)}T${visits[0]?.marks[0]?.time ?? '08:00'}:00`,
    shopActual: visits.length,
    shopPlan: Math.max(2, visits.length),
    distance: legs.reduce((sum, { Distance }) => sum + Distance.value, 0) / 1000,
    details: visits.map(({ store: { shopId, shopCode, shopName, address }, marks, minutes }) => ({
      ShopCode: shopCode,
      ShopName: shopName,
      Address: address,
      Photo: `uploaded/demo/store-${shopId % 7}.png`,
      AttendantTime: marks[0]?.time,
      TotalTime: `Thời gian tại cửa hàng ${hoursText(minutes)}`,
      ReportList: 'Trưng bày, Tồn kho, Số bán',
    })),
    routeInfo: JSON.stringify(legs),
  };
}

/**
 * The days of a month ("YYYYMM") on which the employee visited stores, with their sums. Today is always in the list,
 * except on a Sunday, because without a day the application shows no sums.
 */
function travels(call: Call, month: string) {
  const visitsOn = visitsOf(call, call.employee.employeeId);
  // The comparison with today lets in a working day without visits, which then counts 0 visits
  // against a plan of 2.
  const days = daysOf(month)
    .filter((day) => visitsOn(Number(day)).length || (Number(day) === dayNumber() && isWorkday(day)))
    .map((day) => travelled(Number(day), visitsOn(Number(day))));
  const sum = (count: (day: (typeof days)[number]) => number) => days.reduce((total, day) => total + count(day), 0);
  const [visited, planned] = [sum(({ shopActual }) => shopActual), sum(({ shopPlan }) => shopPlan)];
  // The part is a fraction of at most 1, because no day plans fewer stores than were visited.
  // Visits of 3 and 1 against plans of 3 and 2 give 4 / 5 = 0.8. An empty list has a plan of 0,
  // and dividing by 1 instead gives 0 rather than NaN.
  return { days, visited, planned, part: visited / (planned || 1), distance: sum(({ distance }) => distance) };
}

/**
 * Sums the month up to one chart with the last five listed days in reverse order. The home items
 * of some editions use it too and rely on chartData being the JSON text of a list.
 */
export const routing = (call: Call) => {
  const { days, visited, planned, part } = travels(call, String(dayNumber()));
  const summary = {
    titleChart: 'Quãng đường trong tháng',
    aValue: visited,
    aLable: 'Đã đến',
    tValue: planned,
    tLable: 'Kế hoạch',
    pValue: `${Math.round(part * 100)}%`,
    pLable: 'Hoàn thành',
    moreData: JSON.stringify(days.slice(-5).reverse()),
  };
  return [{ chartName: 'Quãng đường trong tháng', chartData: JSON.stringify([summary]) }];
};

/**
 * The closing stock ck follows from the other three: 50 + 30 - 45 = 35. It can't fall below 0,
 * because the smallest opening stock and intake, 40 + 20, cover the largest sale of 60.
 */
const stock = ({ between }: Random) =>
  months(6).map((rTime) => {
    const [dk, si, so] = [between(40, 90), between(20, 60), between(20, 60)];
    const heads = { label: 'Tháng', label1: 'Tồn đầu', label2: 'Nhập', label3: 'Bán', label4: 'Tồn cuối' };
    return { chartName: 'Nhập, bán và tồn kho', ...heads, rTime, dk, si, so, ck: dk + si - so };
  });

/** The rows of each code that a summary can ask for. */
const summaries: Record<string, (call: Call, draw: Random) => object[]> = {
  MENU: (call) => menuOf(menus[editionOf(call)] ?? [...inPages, ...inTabs]),
  // The attendance card on this screen would show the captions as figures.
  MENUFORM: (call) => menuOf(captioned.includes(editionOf(call)) ? statistics.toSpliced(1, 1) : statistics),
  ATTENDANT: attendance,
  // Only leaders in this one edition get the rows by category. Others get a single card.
  SELLOUT: (call, draw) =>
    editionOf(call) === 'plx' && leads(call.employee.groupType)
      ? salesByCategory(draw)
      : sales('Số bán tháng này', draw),
  SELLOUTBYHIEND: (_, draw) => sales('Số bán hàng cao cấp', draw),
  SELLOUTBYCATE: (_, draw) => shareByCategory(draw),
  SELLIN: (_, draw) => series('Số nhập theo tháng', months(6), draw, 12_500_000),
  KPI5: (_, draw) => series('KPI 5 sản phẩm chính', months(4), draw),
  BYMONTH: (_, draw) => series('Số bán theo tháng', months(12), draw, 12_500_000),
  SELLOUTBYWEEK: (_, draw) => series('Số bán theo tuần', ['Tuần 1', 'Tuần 2', 'Tuần 3', 'Tuần 4'], draw, 12_500_000),
  TARGET: (_, draw) =>
    categories.map((unit) => ({ chartName: 'Chỉ tiêu tháng này', unit, target: grouped(amount(draw)) })),
  TARGETROW: ({ world }, draw) => targets('Chỉ tiêu theo ngày, tuần, tháng', world, draw),
  TARGETBY: ({ world }, draw) => targets('Chỉ tiêu cá nhân', world, draw),
  TARGETBYSR: ({ world }, draw) => targets('Chỉ tiêu theo nhân viên', world, draw),
  SUMMARYSELLBYDAY: () => [{ title: 'Cửa hàng và model', totalStore: 48, totalModel: 320, totalSell: 214 }],
  ROUTING: routing,
  SSUB: (_, draw) => stock(draw),
  STATUS: () => [
    { countEmployee: 128, nameVN: 'Đang làm' },
    { countEmployee: 6, nameVN: 'Nghỉ phép' },
    { countEmployee: 3, nameVN: 'Thử việc' },
  ],
  // The counts add up to 128, the first count under STATUS, and the percentages to 100, so these
  // figures have to change together.
  WORKING: () => [
    { titlePage: 'Đúng giờ', actualValue: 104, percentValue: 81 },
    { titlePage: 'Đi trễ', actualValue: 17, percentValue: 13 },
    { titlePage: 'Chưa chấm công', actualValue: 7, percentValue: 6 },
  ],
};

const summary = (call: Call) => {
  const code = call.header('typeDashboard');
  // The seed gives an employee the same figures all day. Codes of equal length start from the same
  // sequence, as SELLOUT and BYMONTH do. An unknown code gives an empty list.
  return found(summaries[code]?.(call, random(dayNumber() + call.employee.employeeId + code.length)) ?? []);
};

const daily = ({ world }: Call) =>
  found({
    table: [
      { title: 'Nhân viên làm việc', v1: 24, v2: 26 },
      { title: 'Nhân viên nghỉ', v1: 2, v2: null },
      { title: 'Đi trễ', v1: 0, v2: null },
    ],
    table1: [
      { title: 'Cửa hàng đã báo cáo trưng bày', v1: 18, v2: world.stores.length },
      { title: 'Model trưng bày', v1: grouped(1320), v2: null },
      { title: 'Model hết hàng', v1: 41, v2: 0 },
    ],
  });

/** What an employee has to reach in this month. */
export const ownTargets = () => {
  // The seed is the day alone, so employees see the same figures. The actual figure lies between
  // half the target and the target, as 80 to 160 for a target of 160.
  const { between } = random(dayNumber());
  const items = [
    ['Số bán trong tháng', 'Sản phẩm', 160],
    ['Doanh số trong tháng', 'Đồng', 1_250_000_000],
    ['Số model trưng bày', 'Model', 48],
  ] as const;
  return items.map(([chartName, Unit, Target]) => ({
    pageName: 'SELLOUT',
    chartName,
    chartData: JSON.stringify([{ Unit, Target: grouped(Target), Actual: grouped(between(Target / 2, Target)) }]),
  }));
};

/** The working days of a month up to today. */
const routingOfMonth = (call: Call) => {
  // The padding turns year 2024 and month 3 into "202403", the form that travels expects.
  const month = call.header('year') + call.header('month').padStart(2, '0');
  const { days, visited, planned, part, distance } = travels(call, month);
  const total = {
    TotalDistance: distance,
    TotalShopPlan: planned,
    TotalShopActual: visited,
    PercentValue: part,
    PercentPlan: `${Math.round(part * 100)} %`,
  };
  // Only details needs converting here, since routeInfo is already text. A second conversion would
  // quote it twice.
  const rows = days.map(({ details, ...day }) => ({ ...day, details: JSON.stringify(details) }));
  // The sums ride on the first day's row, so a month without days has no sums either.
  return found(rows.map((day, index) => (index ? day : { ...day, total: JSON.stringify([total]) })));
};

export const homeRequests = [
  get('dashboard/summary', summary),
  get('dashboard/dailysummary', daily),
  get('dashboard/routingmonth', routingOfMonth),
];
