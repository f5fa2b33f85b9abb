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
const ofOffice = [1, 2, 4, 6, 7];

export function entriesOf(edition: string, isSignedIn: boolean): DrawerItem[] {
  if (!isSignedIn) return items.filter(({ id }) => signedOut.includes(id));
  return edition === officeApp ? items.filter(({ id }) => ofOffice.includes(id)) : items;
}
