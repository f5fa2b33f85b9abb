import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { Entry } from '@/storage/tracking/items';
import { type CountFacts, checksWithPhotos } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const unsent = { photoType: 'DISPLAY_40', dataUpload: 0 };
const noReason = 'Chưa làm báo cáo. Vui lòng nhập ghi chú lý do (nhiều hơn 5 ký tự) sau đó gửi lại.';

test.each<[string, boolean, Partial<CountFacts>, string | undefined]>([
  ['a count', false, { rows: [{} as Entry] }, undefined],
  ['nothing', false, { note: 'Đóng cửa' }, 'Vui lòng làm báo cáo trước khi bấm gửi.'],
  ['nothing, without a reason', true, {}, noReason],
  ['nothing, with a short reason', true, { note: 'Nghỉ' }, 'Vui lòng nhập ghi chú nhiều hơn 5 ký tự.'],
  ['nothing, with a reason', true, { note: 'Hỏng ' }, undefined],
  [
    'a reason without a new photo',
    true,
    { note: 'Đóng cửa', photos: [{ ...unsent, dataUpload: 1 }] },
    'Bạn chưa chụp hình cho báo cáo.',
  ],
])('before counts are sent: %s', async (_, hasNote, facts, text) => {
  const all = { rows: [], photos: [unsent], note: '', ...facts };
  expect((await firstStop(checksWithPhotos(hasNote), all))?.text).toBe(text);
});
