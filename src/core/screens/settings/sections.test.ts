import { defaultSetting } from '@/core/session/settings';
import { sections, titleOf, turned } from './sections';

const cleanRow = sections.flatMap(({ rows }) => rows).find(({ key }) => key === 'cleanDataPhoto');

test.each([
  [{ isOpenClean: true, cleanFrom: 3, isWeek: true }, 'Đã bật xoá dữ liệu hình ảnh (3 Tuần)'],
  [{ isOpenClean: true, cleanFrom: 1, isWeek: false }, 'Đã bật xoá dữ liệu hình ảnh (1 Tháng)'],
  [{ isOpenClean: false, cleanFrom: 3, isWeek: true }, 'Xoá dữ liệu hình ảnh'],
] as const)('%j has the title %s', (cleanDataPhoto, title) => {
  expect(cleanRow && titleOf({ ...defaultSetting, cleanDataPhoto }, cleanRow)).toBe(title);
});

test('turning the clean-up on starts with the shortest period of the unit', () => {
  const settings = { ...defaultSetting, cleanDataPhoto: { isOpenClean: false, cleanFrom: 3, isWeek: true } as const };
  const cleanDataPhoto = { isOpenClean: true, cleanFrom: 1, isWeek: true };
  expect(turned(settings, 'cleanDataPhoto', true)).toEqual({ cleanDataPhoto });
  expect(turned(settings, 'mode', true)).toEqual({ mode: true });
});
