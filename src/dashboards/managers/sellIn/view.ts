import type { MonthChoice } from '@/components/calendar/monthChoice';

/** How the sales can be grouped. The ids are those of the server. */
export const tagViews = [
  { id: 'Dealer', name: 'Nhà phân phối' },
  { id: 'Store', name: 'Cửa hàng' },
  { id: 'WorkDate', name: 'Ngày' },
  { id: 'Employee', name: 'Nhân viên' },
] as const;

export type TagView = (typeof tagViews)[number]['id'];

/** The month that is shown, and how its sales are grouped. */
export interface SellInView {
  tagView: TagView;
  month: MonthChoice;
}

export const isSameView = (one: SellInView, other: SellInView) =>
  one.tagView === other.tagView && one.month.year === other.month.year && one.month.month === other.month.month;
