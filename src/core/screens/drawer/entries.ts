import { officeApp } from '@/editions/config';

export interface DrawerItem {
  id: number;
  menuName: string;
  /** A name of the Material icons. */
  iconName: string;
  /** A route; null sends the support mail. */
  pageName: string | null;
}

const item = (id: number, menuName: string, iconName: string, pageName: string | null): DrawerItem => ({
  id,
  menuName,
  iconName,
  pageName,
});

const items = [
  item(1, 'Trang chủ', 'home-filled', 'Home'),
  item(2, 'Thông tin nhân viên', 'person-pin', 'Profile'),
  item(3, 'Danh sách sản phẩm', 'view-list', 'Product'),
  item(4, 'Lương', 'credit-card', 'payment'),
  item(5, 'Thưởng KPI', 'stars', 'incentive'),
  item(6, 'Cài đặt', 'settings', 'Settings'),
  item(7, 'IT Hỗ trợ', 'support', null),
  item(8, 'Thông tin liên hệ', 'info', 'supportinfo'),
];

const signedOut = [6];

/** The entries of an edition that does not have all. */
const shown: Record<string, number[]> = { [officeApp]: [1, 2, 4, 6, 7] };

export function entriesOf(edition: string, isSignedIn: boolean): DrawerItem[] {
  const ids = isSignedIn ? shown[edition] : signedOut;
  return ids ? items.filter(({ id }) => ids.includes(id)) : items;
}
