import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { checksOf, type SurveySettings } from './questions';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const row = (trackingId: number, refName: string, textValue = '') =>
  ({ trackingId, trackingName: `Nhóm ${trackingId}`, refName, textValue }) as ItemOfVisit;
const rows = [row(1, 'Quầy kệ'), row(1, 'Bảng giá', 'Không'), row(12, 'Hỗ trợ')];

test.each<[string, SurveySettings, string | undefined]>([
  ['nothing is asked for', { idCheckAll: '1,12' }, undefined],
  ['one answer of a group is enough', { isCheckItem: 1, idCheckItem: '1' }, undefined],
  ['a group without any', { isCheckItem: '1', idCheckItem: '1,12' }, 'Chưa trả lời Nhóm 12'],
  ['a question of a group', { isCheckAll: 1, idCheckAll: '12,1' }, 'Chưa trả lời Nhóm 1: Quầy kệ'],
  ['a group whose id only begins like that', { isCheckAll: 1, idCheckAll: '2,123' }, undefined],
])('before a survey is sent: %s', async (_, settings, text) => {
  expect((await firstStop(checksOf(settings), { rows, photos: [] }))?.text).toBe(text);
});
