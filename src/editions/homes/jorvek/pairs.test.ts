import type { PhotoInfo } from '@/core/state/types';
import { attendancePairs } from './pairs';

const marks = (...times: (string | null)[]) =>
  times.map((photoFullTime, at) => ({ id: at + 1, photoType: String(at), photoFullTime }) as PhotoInfo);

test.each([
  ['a whole visit', marks('2027/01/01 08:00:00', '2027/01/01 12:30:15'), [[1, '04:30:15', 'Check IN', 'Check OUT']]],
  [
    'somebody who is there again',
    marks('2027/01/01 08:00:00', '2027-01-01 09:00:00', '2027/01/01 10:00:00'),
    [[1, '01:00:00', 'Check IN', 'Check OUT']],
  ],
  ['a check-out without a time', marks('2027/01/01 08:00:00', null), []],
  ['a check-in without a time', marks(null, '2027/01/01 09:00:00'), [[1, '', 'Check IN', 'Check OUT']]],
  ['a time that is none', marks('gestern', '2027/01/01 09:00:00'), [[1, '', 'Check IN', 'Check OUT']]],
  ['nobody', [], []],
])('%s', (_, rows, pairs) => {
  const found = attendancePairs(rows);
  expect(
    found.map(({ photoId, totalTime, dataAtt }) => [photoId, totalTime, ...dataAtt.map((m) => m.titleImage)]),
  ).toEqual(pairs);
});
