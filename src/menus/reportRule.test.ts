import { ToastError } from '@/core/overlay/toasts';
import type { MenuItem } from '@/core/state/types';
import { decodeBase64 } from '@/platform/base64';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { photos } from '@/storage/tables';
import { pageOf } from './menuRule';
import { reportRule } from './reportRule';

jest.mock('@/core/overlay/toasts');

const store = { shopId: 5, isAnotherRoute: 0 };
const visit = { shopId: 5, workDate: 20270101 };
const row = (more: Partial<MenuItem>) => ({ id: 7, kpiId: 7, name: 'Báo cáo', pageName: 'web', ...more }) as MenuItem;

beforeEach(async () => {
  jest.clearAllMocks();
  eraseDatabases();
  await UpGradeDB();
});

const checkIn = 'Vui lòng check in trước khi làm báo cáo.';

test.each<[string, Partial<MenuItem>, string[], number, string | undefined]>([
  ['needs a check-in', { fistTask: 1 }, [], 0, checkIn],
  ['has only a check-out', { fistTask: 1 }, ['1'], 0, checkIn],
  ['is checked in', { fistTask: 1 }, ['0'], 0, undefined],
  ['is beside the route', { fistTask: 1 }, [], 1, undefined],
  ['needs none', { fistTask: null }, [], 0, undefined],
  ['is not granted', { pageName: null }, [], 0, 'Chức năng chưa được phân quyền'],
])('a report that %s', async (_, more, marks, isAnotherRoute, refusal) => {
  const mark = { reportId: 1, shopId: 5, photoDate: 20270101 };
  await Insert(
    photos,
    marks.map((photoType) => ({ ...mark, photoType })),
  );
  await Insert(photos, [{ ...mark, photoDate: 20261231, photoType: '0' }]);
  expect(await reportRule({ ...store, isAnotherRoute }, visit).mayOpen?.(row(more))).toBe(!refusal);
  expect(jest.mocked(ToastError).mock.calls[0]?.[0]).toBe(refusal);
});

test.each([
  ['https://web.quellora.example/?d=', true],
  ['https://elsewhere.example/?d=', false],
  ['http://elsewhere.example/?from=https', undefined],
  ['{"help":"https://quellora.example/"}', undefined],
  [null, undefined],
])('the address %s gets data about the user: %s', async (reportItem, isTold) => {
  const target = await pageOf(row({ reportItem }), reportRule(store, visit));
  const told = target?.page.urlPage.slice(reportItem?.length);
  expect(target && !!told).toBe(isTold);
  if (told) expect(JSON.parse(decodeBase64(told))).toMatchObject({ menuId: 7, shopId: 5 });
});
