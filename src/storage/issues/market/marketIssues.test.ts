/*
 * Checks the sending of market issues from the database to the request body and back to the marks
 * on the rows. Issues and photos are inserted, a fake `fetch` decides the outcome, and
 * `uploadMarketIssues` runs twice, so that the second run meets what the first left behind.
 */
import { optionConfirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../../database';
import { photos, taskList } from '../../tables';
import { addMarketIssue, type MarketIssue, uploadMarketIssues } from './marketIssues';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const issue = { workId: 7, categoryId: 1, content: 'Giảm giá', status: 1, guiId: '', upload: 0 } as MarketIssue;

test('issues are sent with all photos of the report, and leave its task open', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  const photo = { shopId: 5, reportId: 12, photoDate: 20270101, photoType: '12', photoPath: 'a/b.jpg', guid: 'g' };
  // The second photo is already marked as sent, yet both are expected in the request, which
  // carries all photos of the report.
  await Insert(photos, [photo, { ...photo, dataUpload: 1 }]);
  await addMarketIssue(issue);
  // The same issue again: equal issues are not merged, so two rows must be saved and sent.
  await addMarketIssue(issue);

  // The first request is refused, so both issues stay unsent and the second upload sends them
  // again. Later requests get an empty object.
  const replies = [{ status: 400 }, { status: 200 }];
  const sent: Record<string, string>[] = [];
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('uploadmarket')) sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(replies.shift() ?? {}));
  };
  await uploadMarketIssues(visit);
  expect(ToastError).toHaveBeenCalledWith('Chưa gửi được dữ liệu');
  await uploadMarketIssues(visit);
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi dữ liệu');

  const { WorkDate, Details = '', Photos = '' } = sent[1] ?? {};
  expect([WorkDate, JSON.parse(Details).length]).toEqual(['2027-01-01', 2]);
  // `a/b.jpg` is sent under its file name alone, and -1 is the accuracy that the market request
  // passes for each photo.
  expect(JSON.parse(Photos)).toMatchObject(Array(2).fill({ photoName: 'b.jpg', accuracy: -1, guid: 'g' }));
  // The join without a condition pairs two issues with one task, hence two equal rows. The task
  // stays at 0 although the send was accepted.
  expect(await query('SELECT upload, taskDone FROM market, taskList')).toEqual(
    Array(2).fill({ upload: 1, taskDone: 0 }),
  );
});

test('if the server turns out to have the issues, the photos sent with them count as sent, but not those taken since', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  const photo = { shopId: 5, reportId: 12, photoDate: 20270101, photoType: '12', photoPath: 'a.jpg' };
  await Insert(photos, [photo]);
  await addMarketIssue(issue);
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await uploadMarketIssues(visit);
  // Added after the lost send, so this photo was not in that request and must stay unsent.
  await Insert(photos, [{ ...photo, photoPath: 'b.jpg' }]);
  // Plays the user who picks the first option of the dialog. `fetch` still rejects during the
  // second upload, so the marks expected below can't come from an accepted reply.
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  await uploadMarketIssues(visit);
  expect(await query('SELECT upload, photoPath, dataUpload FROM market, photos ORDER BY photoPath')).toEqual([
    { upload: 1, photoPath: 'a.jpg', dataUpload: 1 },
    { upload: 1, photoPath: 'b.jpg', dataUpload: null },
  ]);
});
