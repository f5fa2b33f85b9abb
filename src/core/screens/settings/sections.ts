import type { Settings } from '@/core/session/settings';

export type Switches = Pick<Settings, 'mode' | 'faceId' | 'exportAttendant' | 'exportPhotoReport' | 'cleanDataPhoto'>;

interface Row {
  key: keyof Switches;
  icon: [on: string, off: string];
  title: [on: string, off: string];
}

const row = (key: Row['key'], on: string, off: string, icon: string, iconOff = icon): Row => ({
  key,
  icon: [icon, iconOff],
  title: [on, off],
});

export const sections: { title: string; rows: Row[] }[] = [
  { title: 'Chế độ tối/Sáng', rows: [row('mode', 'Chế độ nền tối', 'Chế độ nền sáng', 'moon', 'sun')] },
  {
    title: 'Sử dụng đăng nhập bằng  Khuôn mặt / Vân tay',
    rows: [row('faceId', 'Đã bật xác thực', 'Xác thực bằng Khuôn mặt / Vân tay', 'user-shield')],
  },
  {
    title: 'Xuất File & Hình ảnh',
    rows: [
      row('exportAttendant', 'Đã bật lưu hình ảnh chấm công', 'Lưu hình ảnh chấm công', 'id-badge'),
      row('exportPhotoReport', 'Đã bật lưu hình ảnh báo cáo', 'Lưu hình ảnh báo cáo', 'images'),
    ],
  },
  {
    title: 'Xoá hình ảnh',
    rows: [row('cleanDataPhoto', 'Đã bật xoá dữ liệu hình ảnh', 'Xoá dữ liệu hình ảnh', 'trash-alt')],
  },
];

export const unitOf = ({ isWeek }: Settings['cleanDataPhoto']) => (isWeek ? 'Tuần' : 'Tháng');

export const isOn = (settings: Settings, key: Row['key']) =>
  key === 'cleanDataPhoto' ? settings.cleanDataPhoto.isOpenClean === true : settings[key] === true;

export function titleOf(settings: Settings, { key, title: [on, off] }: Row) {
  if (!isOn(settings, key)) return off;
  const { cleanDataPhoto } = settings;
  return key === 'cleanDataPhoto' ? `${on} (${cleanDataPhoto.cleanFrom} ${unitOf(cleanDataPhoto)})` : on;
}

/** What a turned switch changes in the record; the clean-up starts again with the shortest period. */
export const turned = (settings: Settings, key: Row['key'], on: boolean): Partial<Settings> =>
  key === 'cleanDataPhoto'
    ? { cleanDataPhoto: { ...settings.cleanDataPhoto, isOpenClean: on, cleanFrom: 1 } }
    : { [key]: on };
