import type { KPISummaryDay, KPISummaryEmployee, Summary } from '../../../src/dashboards/scores/calendar/days.ts';
import type { KPIItem, ScoreKPIGroup } from '../../../src/storage/dashboard/kpiRequests.ts';
import { dayNumber, dayText, lastMonths, shownDay } from '../../clock.ts';
import { inTurn, random } from '../../data/random.ts';
import { makeChecklist, type Whose } from '../../data/scores.ts';
import { daysOf, isWorkday, type Member, team } from '../../data/timesheets.ts';
import type { World } from '../../data/world.ts';
import { found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';
import { membersOf } from '../timesheets.ts';
import { visitsOf } from '../visits.ts';

type Group = ScoreKPIGroup & Whose;
interface Saved {
  groups: Group[];
  workDate: number;
  by: { ParentCode: string; ParentName: string };
}

const saved = (state: State) => state.records<Saved>('kpiScore');
const keyOf = (employee: number, shop: number, day: number) => `${employee}/${shop}/${day}`;
const itemsOf = ({ detail }: ScoreKPIGroup): KPIItem[] => JSON.parse(detail ?? '[]');

const isTicked = ({ IsChecked }: KPIItem) => IsChecked === 1;
const ticked = ({ groups }: Saved) => groups.flatMap(itemsOf).filter(isTicked);
const sumOf = (items: KPIItem[]) => items.reduce((sum, { Point }) => sum + Number(Point), 0);
/** No group brings more than its limit. */
const totalOf = (scores: Saved[]) =>
  scores
    .flatMap(({ groups }) => groups)
    .map((group) => Math.min(Number(itemsOf(group)[0]?.GroupPoint), sumOf(itemsOf(group).filter(isTicked))))
    .reduce((sum, points) => sum + points, 0);

/** Every member of the team works at two stores. */
const storesOf = (member: Member, { stores }: World) =>
  [0, 1].map((step) => inTurn(stores.slice(0, 6), team.indexOf(member) + step));

const people = get('kpi/datascore', ({ header, employee, state, world }) => {
  const [byShop, year, month] = [header('byShop'), header('year'), header('month')].map(Number);
  const wanted = month ? `${year}${String(month).padStart(2, '0')}` : '';
  const scores = saved(state)
    .all()
    .filter(({ workDate }) => String(workDate).startsWith(wanted));
  const scoreOf = (isOf: (group: Group) => boolean) => {
    const own = scores.filter(({ groups }) => groups[0] && isOf(groups[0]));
    const items = own.flatMap(ticked);
    return {
      numTotalKPI: totalOf(own),
      dataKpi: items.length ? JSON.stringify(items) : null,
      colorHaveScore: items.length ? 'success' : null,
    };
  };
  const members = membersOf(employee);
  const rows = members.flatMap((member) =>
    storesOf(member, world).map(({ shopId }) => ({
      ...member,
      typeName: 'EMPLOYEE',
      shopId,
      typePG: 'Nhân viên bán hàng',
      configTableData: JSON.stringify({
        titlePoint: 'Tổng điểm tháng',
        titleDetail: 'Điểm từng nhóm',
        showGroupDetail: 1,
      }),
      ...scoreOf((group) => group.scoredEmployee === member.employeeId && (!byShop || group.scoredShop === shopId)),
    })),
  );
  const table = world.stores
    .filter(({ shopId }) => rows.some((row) => row.shopId === shopId))
    .map(({ shopId, shopCode, shopName, address }) => ({
      typeName: 'STORE',
      shopId,
      shopCode,
      shopName,
      address,
      ...scoreOf((group) => group.scoredShop === shopId),
    }));
  return found({ table, table1: rows });
});

const checklist = get('kpi/datakpi', ({ header, state }) => {
  const [scoredEmployee = 0, scoredShop = 0, day = 0] = ['UserId', 'ShopId', 'WorkDate'].map((name) =>
    Number(header(name)),
  );
  if (!scoredEmployee) return found([]);
  const known = saved(state).get(keyOf(scoredEmployee, scoredShop, day));
  return found(known?.groups ?? makeChecklist({ scoredEmployee, scoredShop }, day, shownDay(day)));
});

const save = post<Group[]>('kpi/savescore', 'twice', ({ body, employee, state }) => {
  const [first] = body;
  if (!first?.scoredEmployee) return reply(400, 'Chưa chọn nhân viên để chấm điểm');
  const workDate = Number(first.workDate);
  const key = keyOf(first.scoredEmployee, first.scoredShop, workDate);
  // The manager who gave the scores may send them again, because the reply may have been lost.
  const known = saved(state).get(key);
  if (known && known.by.ParentCode !== employee.employeeCode) return reply(409, 'Bảng điểm này đã khoá');
  const groups = body.map((group) => ({
    ...group,
    isLock: 1,
    detail: JSON.stringify(itemsOf(group).map((item) => ({ ...item, isLock: 1 }))),
  }));
  const by = { ParentCode: employee.employeeCode, ParentName: employee.employeeName };
  const record = { groups, workDate, by };
  const resultItem = `Kết quả: ${totalOf([record])} điểm`;
  saved(state).put(key, { ...record, groups: groups.map((group) => ({ ...group, resultItem })) });
  return reply(200, 'Đã lưu bảng điểm KPI');
});

/** Returns the scores that another manager gave on the first day of each month and on every Wednesday. */
const formerScores = (employeeId: number, from: number, to: number): Saved[] => {
  const months = [...new Set([from, to].map((day) => String(day).slice(0, 6)))];
  const days = months.flatMap((month) => daysOf(`${month}01`)).map(Number);
  return days
    .filter((day) => day >= from && day <= to)
    .filter((day) => {
      const isFirst = day % 100 === 1 && day <= dayNumber();
      return isFirst || (day < dayNumber() && new Date(dayText(day)).getUTCDay() === 3);
    })
    .map((workDate) => ({
      workDate,
      by: { ParentCode: 'QL00103', ParentName: 'Lê Minh Anh' },
      groups: makeChecklist({ scoredEmployee: employeeId, scoredShop: 0 }, workDate, '').map((group) => ({
        ...group,
        detail: JSON.stringify(itemsOf(group).map((item, index) => ({ ...item, IsChecked: index === 0 ? 1 : 0 }))),
      })),
    }));
};

const received = get('kpi/datakpiresult', ({ header, employee, state }) => {
  const from = Number(header('FromDate')) || Number(`${String(dayNumber()).slice(0, 6)}01`);
  const to = Number(header('ToDate')) || dayNumber();
  const own = saved(state)
    .all()
    .filter(({ groups, workDate }) => {
      return groups[0]?.scoredEmployee === employee.employeeId && workDate >= from && workDate <= to;
    });
  const all = [...formerScores(employee.employeeId, from, to), ...own].sort((a, b) => b.workDate - a.workDate);
  if (!all.length) return found([]);
  const totalKPI = `Tổng điểm: ${totalOf(all)}`;
  return found(
    (all[0]?.groups ?? []).map(({ groupId, groupName }) => ({
      groupName,
      totalKPI,
      detail: JSON.stringify(
        all.flatMap((score) => {
          const group = score.groups.find((one) => one.groupId === groupId);
          return ticked({ ...score, groups: group ? [group] : [] }).map(({ KPIName, mPoint, note }) => ({
            KPIName,
            mPoint,
            AuditDate: shownDay(score.workDate),
            ...score.by,
            Note: note || group?.note || '',
          }));
        }),
      ),
    })),
  );
});

const bonus = post<{ year: number; month: number }>('dashboard/incentive', 'twice', (call) => {
  const { body, employee, world } = call;
  const { year, month } = body;
  const draw = random(year * 12 + month + employee.employeeId);
  const thousands = (low: number, high: number) => draw.between(low, high) * 1000;
  const days = daysOf(`${year}${String(month).padStart(2, '0')}`);
  const visitsOn = visitsOf(call, employee.employeeId);
  const actual = days.filter((day) => visitsOn(Number(day)).length).length;
  const max = days.filter(isWorkday).length;
  const target = draw.between(40, 60);
  const sold = draw.between(25, 70);
  const group = (titleGroup: string, color: string, titleItem: string[], itemField: string[]) =>
    JSON.stringify({ titleGroup, color, titleItem, itemField });
  const rows = membersOf(employee).flatMap((member) =>
    storesOf(member, world).map(({ shopId, shopName, shopCode }, index) => ({
      ...member,
      pG_Type: 'Toàn thời gian',
      shopId,
      shopName: shopName ?? null,
      shopCode: shopCode ?? null,
      isFinal: index === 0 ? 1 : 0,
      mainGroup: JSON.stringify([
        { title: 'Số lượng', fieldMain: 'quantity', group: ['byCategory'] },
        { title: 'Thưởng', fieldMain: 'total', group: ['byMoney', 'byCategory'] },
      ]),
      ...{ quantity: draw.between(5, 40), total: thousands(800, 4200) },
      ...{ tv: draw.between(0, 20), fridge: draw.between(0, 9), washer: 0, rank: 'Hạng A' },
      ...{ target: thousands(500, 2500), more: thousands(0, 900) },
      byCategory: group(
        'Theo ngành hàng',
        'info',
        ['Tivi', 'Tủ lạnh', 'Máy giặt', 'Xếp hạng'],
        ['tv', 'fridge', 'washer', 'rank'],
      ),
      byMoney: group('Theo chỉ tiêu', '', ['Đạt chỉ tiêu', 'Thưởng thêm'], ['target', 'more']),
    })),
  );
  return found({
    table: [
      {
        kpi: 'KPI1 - Doanh số',
        target,
        actual: sold,
        percent: `${Math.round((sold / target) * 100)}%`,
        reward: thousands(500, 3000),
        additional: sold < target ? -200_000 : 500_000,
      },
    ],
    table1: [{ kpi: 'KPI2 - Sản phẩm trọng tâm', quantity: draw.between(1, 30), incentive: thousands(100, 1500) }],
    table2: ['Tivi cao cấp', 'Tủ lạnh nhiều cửa', 'Máy giặt sấy'].map((name, index) => ({
      kpi: 'KPI3 - Xếp hạng khu vực',
      top: index + 1,
      group: name,
      reward: index < 2 ? thousands(200, 900) : 0,
      percent: `${draw.between(40, 130)}%`,
    })),
    table3: lastMonths(6).map((one) => ({ name: `Tháng ${one.month}-${one.year}`, jsonCalendar: JSON.stringify(one) })),
    table4: [{ title: 'Ngày công trong tháng', min: 0, actual, max, amount: actual * 280_000 }],
    table5: ['success', 'warning', 'danger'].map((color, index) => ({
      title: 'KPI4 - Chương trình',
      chartName: `Tuần ${index + 1}`,
      amountIncentive: index === 2 ? '' : `${draw.between(100, 900)},000`,
      color,
    })),
    table6: rows,
  });
});

const figuresOf = (day: number, id: number) => {
  const draw = random(day + id * 7);
  const [stores, orders] = [draw.between(3, 9), draw.between(1, 90)];
  const amount = orders * draw.between(40, 160) * 100_000;
  return { stores, orders, amount, average: Math.round(amount / orders) };
};
const money = (value: number) => value.toLocaleString('en-US');
const summaryOf = ({ stores, orders, amount, average }: ReturnType<typeof figuresOf>): Summary => ({
  countStoreTitle: `Cửa hàng đã ghé: ${stores}`,
  countReportTitle: `Báo cáo đã gửi: ${stores * 3}`,
  countSellTitle: `Đơn hàng: ${orders}`,
  totalAmountTitle: `Doanh thu: ${money(amount)}`,
  averageTitle: `Bình quân mỗi đơn: ${money(average)}`,
  storeSellNewTitle: `Cửa hàng có đơn đầu tiên: ${orders % 3}`,
});

const calendar = get('kpi/kpisummary', ({ header, employee }) => {
  const month = `${header('year')}${header('month').padStart(2, '0')}`;
  const days = daysOf(`${month}01`).map(Number);
  const weekday = (day: number) => (new Date(dayText(day)).getUTCDay() + 6) % 7;
  const beside = (day: number, step: number) => {
    const date = new Date(Date.parse(dayText(day)) + step * 86_400_000);
    return Number(date.toISOString().slice(0, 10).replaceAll('-', ''));
  };
  const [first = 0, last = 0] = [days[0], days.at(-1)];
  const whole = [
    ...Array.from({ length: weekday(first) }, (_, back) => beside(first, back - weekday(first))),
    ...days,
    ...Array.from({ length: 6 - weekday(last) }, (_, on) => beside(last, on + 1)),
  ];
  const people = membersOf(employee);
  return found(
    whole.map((day): KPISummaryDay => {
      const isOpen = String(day).startsWith(month) && day <= dayNumber() && weekday(day) < 6;
      const figures = figuresOf(day, employee.employeeId);
      const employees = people.map(
        (member): KPISummaryEmployee => ({
          EmployeeId: member.employeeId,
          EmployeeName: member.employeeName,
          EmployeeCode: member.employeeCode,
          TitleDate: member.employeeId % 2 ? 'Ca sáng' : 'Ca chiều',
          ...summaryOf(figuresOf(day, member.employeeId)),
        }),
      );
      return {
        date: `${dayText(day)}T00:00:00`,
        dayInt: day,
        enableDay: isOpen ? 1 : 0,
        titleDate: isOpen ? `${figures.orders} đơn` : '',
        note: isOpen && figures.orders < 3 ? 'Chưa đạt' : '',
        countStoreDay: figures.stores,
        targetStoreDay: weekday(day) < 5 ? 8 : 0,
        countSellDay: figures.orders,
        totalAmountByDay: money(figures.amount),
        averageByDay: money(figures.average),
        listEmployees: JSON.stringify(employees),
        ...summaryOf(figures),
      };
    }),
  );
});

export const scoresRequests = [people, checklist, save, received, bonus, calendar];
