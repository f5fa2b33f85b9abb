/*
 * Turns a fixed table of scoring criteria into an unticked checklist for one employee and shop.
 * makeChecklist gives one record per group and flattens the group's parts into a list of items,
 * sent as JSON text in detail. Ids are computed from positions in the table, so its order is part
 * of the data.
 */
import type { KPIItem, ScoreKPIGroup } from '../../src/storage/dashboard/kpiRequests.ts';

/**
 * Points may be negative, as a deduction, or fractional, such as 7.5.
 */
type Item = [name: string, points: number];
/**
 * A part becomes no record of its own: its name, description and isSingle are copied to each of
 * its items.
 */
interface Part {
  name: string;
  description?: string;
  /** Only one of the items can be ticked. */
  isSingle?: 1;
  items: Item[];
}

/** The scoring criteria: groups with their highest number of points, and their parts. */
const groups: [name: string, limit: number, parts: Part[]][] = [
  [
    'Trưng bày',
    30,
    [
      {
        name: 'Quầy kệ',
        description: 'Kiểm tra khi bắt đầu ca',
        items: [
          ['Sản phẩm sạch sẽ, có điện', 10],
          ['Đủ bảng giá và nhãn năng lượng', 10],
          ['Đúng sơ đồ trưng bày', 15],
        ],
      },
      {
        name: 'Vật liệu quảng cáo',
        items: [
          ['POSM đúng chương trình', 5],
          ['POSM cũ còn trên kệ', -5],
        ],
      },
    ],
  ],
  [
    'Bán hàng',
    50,
    [
      {
        name: 'Kết quả so với chỉ tiêu',
        isSingle: 1,
        items: [
          ['Đạt từ 100% chỉ tiêu', 40],
          ['Đạt từ 80% chỉ tiêu', 30],
          ['Đạt từ 60% chỉ tiêu', 15],
        ],
      },
      { name: 'Tư vấn', items: [['Giới thiệu đủ tính năng', 7.5]] },
    ],
  ],
  [
    'Tác phong',
    20,
    [
      {
        name: 'Đồng phục và giờ giấc',
        items: [
          ['Đồng phục đúng quy định', 10],
          ['Đúng giờ cả tháng', 10],
        ],
      },
    ],
  ],
];

/** Says whose scores these are. The application doesn't use these members, but sends them back. */
export interface Whose {
  scoredEmployee: number;
  scoredShop: number;
}

/**
 * Adds the plus sign that String leaves out: 7.5 becomes '+7.5', while -5 and 0 stay as they are.
 */
const signed = (points: number) => (points > 0 ? `+${points}` : String(points));

/** Returns an empty checklist. */
export const makeChecklist = (whose: Whose, workDate: number, auditDate: string): (ScoreKPIGroup & Whose)[] =>
  groups.map(([groupName, GroupPoint, parts], index) => {
    // Ids start from this number: the second item of the second part in group 1 is 100 + 10 + 1 =
    // 111, in subgroup 11. They stay unique up to ten parts per group and ten items per part, and
    // inserting an item shifts the ids after it.
    const GroupId = index + 1;
    const detail = parts.flatMap(({ name, description, isSingle = 0, items }, part) =>
      items.map(
        ([KPIName, Point], index): KPIItem => ({
          KPIId: GroupId * 100 + part * 10 + index,
          KPIName,
          GroupId,
          GroupName: groupName,
          SubGroupId: GroupId * 10 + part,
          SubGroupName: name,
          Decription: description ?? null,
          Point,
          mPoint: signed(Point),
          GroupPoint,
          IsChecked: 0,
          isLock: 0,
          isSingleChoice: isSingle,
          note: '',
        }),
      ),
    );
    return {
      ...whose,
      groupId: GroupId,
      groupName,
      detail: JSON.stringify(detail),
      note: '',
      isLock: 0,
      auditDate,
      workDate,
      resultItem: null,
    };
  });
