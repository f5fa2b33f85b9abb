/*
 * Runs the checks in order on small made-up facts and compares the text of the first one that
 * stops the send. The dialog is mocked to agree, so the last case gets no text.
 */
import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { _competitorName as own } from '@/editions/config';
import { checks, type Facts } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const ofOwn = `DISPLAY_${own}_`;

// Four photos of one category are enough, so repeats count. In the second case only three of the
// five photos do.
test.each<[counts: [own: number, others: number], photoTypes: string[], text?: string]>([
  [[0, 1], [], `Vui lòng làm đẩy đủ báo cáo ${own} trước khi gửi báo cáo`],
  [
    [1, 0],
    [`${ofOwn}1`, `${ofOwn}1`, `${ofOwn}2`, ofOwn, 'DISPLAY_COMPETITOR_1'],
    `Vui lòng chụp đầy đủ hình ảnh của ${own} (3/4)`,
  ],
  [[1, 0], Array(4).fill(`${ofOwn}1`), 'Vui lòng làm đẩy đủ báo cáo Đối thủ trước khi gửi báo cáo'],
  [[1, 1], Array(5).fill(`${ofOwn}1`)],
])('with %j rows and the photos %j, a send is refused with: %s', async (counts, photoTypes, ...[text]) => {
  // Empty objects will do, as the checks look only at the number of rows.
  const [ownRows, others] = counts.map((count) => Array(count).fill({}));
  const facts = { own: ownRows, others, photos: photoTypes.map((photoType) => ({ photoType })) } as Facts;
  expect((await firstStop(checks, facts))?.text).toBe(text);
});
