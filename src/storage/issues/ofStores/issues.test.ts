/*
 * Checks the sending and loading of store issues against a fake `fetch`. The first test follows a
 * send into the photo and task tables of a fake database; the second covers only how replies are
 * read, including an empty one and one that is not JSON.
 */
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../../database';
import { photosOf } from '../../photos/photoReads';
import { photos, taskList } from '../../tables';
import { GetDataIssueReport, type IssueItem, IssueReportUpload } from './issues';

const visit = { shopId: 5, reportId: 12, workDate: 20270101 };
/**
 * Only addresses containing "issue" get the given reply; other requests get an empty object.
 */
const answers = (reply: string) => {
  globalThis.fetch = async (address) => new Response(String(address).includes('issue') ? reply : '{}');
};

beforeEach(() => void jest.spyOn(console, 'log').mockReturnValue());

test.each([
  ['finishes the report', {}, 1],
  ['leaves the report open', { task: false } as const, 0],
])('a send marks its own photos and %s', async (_, sending, taskDone) => {
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  const photo = { shopId: 5, reportId: 12, photoDate: 20270101, dataUpload: 0 };
  // Both photos share store, report and day and differ only in `guid` and path. Marking by report
  // instead of by the photos handed over would therefore mark b as well.
  await Insert(
    photos,
    ['a', 'b'].map((guid) => ({ ...photo, guid, photoPath: `file://Photo/${guid}.jpg` })),
  );
  answers('{"statusId":200}');
  const own = await photosOf({ guid: 'a' });
  expect(await IssueReportUpload({} as IssueItem, visit, { ...sending, photos: own })).toBe(true);
  // One task row is joined to each photo, so `taskDone` appears twice, while `dataUpload` is 1 for
  // a and stays 0 for b.
  expect(await query('SELECT dataUpload, taskDone FROM photos, taskList ORDER BY guid')).toEqual([
    { dataUpload: 1, taskDone },
    { dataUpload: 0, taskDone },
  ]);
});

// An empty list is a valid answer without data, not an error. For a reply that isn't JSON only the
// prefix and some text after it are compared, because the parser words the rest.
test.each([
  ['{"statusId":200,"data":[{"dataTab":"[]"}]}', { data: { dataTab: '[]' } }],
  ['{"statusId":200,"data":[]}', { data: {} }],
  ['{"statusId":400,"messager":"Hết phiên"}', { error: 'Lỗi: Hết phiên' }],
  ['<html>', { error: expect.stringMatching(/^Lỗi: ./) }],
])('the reply %s to a request for issues is read as %j', async (reply, expected) => {
  globalThis.fetch = async () => new Response(reply);
  expect(await GetDataIssueReport({ shopId: null, reportId: 12 })).toEqual(expected);
});
