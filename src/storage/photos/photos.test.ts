/*
 * Checks how photos are saved, read, marked, deleted and located, on a fake SQLite that is emptied
 * and built anew before each test. Tests save rows through the real insert, mostly by way of
 * `keep`, then call a read or a write and compare what remains. Since ids count from 1 in the
 * order of saving, a number in an expectation is the position of a row among those saved in that
 * test.
 */
import { files } from '@/platform/files';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { mobileRaw, workResults } from '../tables';
import { ownPath, photoAddress, serverPath, storedPath } from './address';
import * as earlier from './earlier';
import { newPhoto } from './newPhoto';
import * as reads from './photoReads';
import * as writes from './photoWrites';
import { getPhotoReportZalo, updatePhotoReportZalo } from './sharedPhotos';

const [shop, day, report] = [5, 20270101, 12];
const photo = { shopId: shop, photoDate: day, reportId: report, photoType: 'A', dataUpload: 0, fileUpload: 0 };

beforeEach(async () => {
  // The order matters: erasing after the upgrade would leave the tests without tables.
  eraseDatabases();
  await UpGradeDB();
});

/**
 * Saves one photo after the other, because parallel inserts would not guarantee that ids follow
 * the order of the arguments. Each change is spread last, so it can also replace the default path,
 * even by null.
 */
const keep = async (...changes: object[]) => {
  for (const change of changes) await writes.InsertPhotosItem({ ...photo, photoPath: 'file://Photo/a.jpg', ...change });
};
const ids = (rows: { id: number }[]) => rows.map(({ id }) => id);
/**
 * The table below names its functions by text, so both modules are joined for the lookup.
 */
const byName = { ...reads, ...earlier };

// The order of the ids counts too: `dataPhotoReport` lists 10 before 9, both of type "2". A
// missing mark counts as unsent, so row 5 with its null `dataUpload` is in `getAllPhotosUpload`,
// while row 2 with 1 is not. The beginning of a type is compared literally: "Audit_1_" finds 1 and
// 3 but not "Audit_10_POSM_3", and "A_dit" finds nothing, although "_" stands for any character in
// a LIKE pattern.
test.each([
  ['getAllPhotos', [report, shop, day], [1, 2, 3, 4, 5, 6]],
  ['getAllPhotosUpload', [report, shop, day], [1, 3, 4, 5, 6]],
  ['getPhotosAuditUploaded', [report, shop, day, 1], [1, 2, 4, 5, 6]],
  ['getPhotosUploaded', [report, shop, day, 'Audit_1_'], [1, 3]],
  ['getPhotosAllAuditDisplay', [report, shop, day, 5], [5]],
  ['getPhotosAuditPack', [report, shop, day, 1], [1]],
  ['getPhotoByCategory', [report, shop, day, '0_POSM'], [2]],
  ['getPhotosReport', [report, 'Audit_', shop, day], [1, 2, 3]],
  ['getPhotosReport', [report, 'A_dit', shop, day], []],
  ['getPhotosReportByGuiId', [report, undefined, shop, day], []],
  ['getPhotosByGuiId', ['g', shop], [4]],
  ['getPhotosByGuiIdUpload', ['g', shop], [6]],
  ['getPhotoByType', ['sale'], [4, 6]],
  ['getPhotoByType', ['5', 'NV1'], []],
  ['getPhotoByTypeDesc', ['sale', 'VERIFY'], [6]],
  ['GetPhotosList', [shop, day, 1], [7, 8, 9]],
  ['GetTimeOT', [shop, day], [7]],
  ['dataPhotoReport', [{ shopId: shop, auditDate: day }, 1], [7, 8, 10, 9]],
  ['getIdMaxOverview', [shop, day], [12]],
  ['getIdMaxPhotos', [day], []],
  ['getIdPhotoCMND', [day], [13]],
  ['getPhotoCMND', [], [13]],
  ['getPhotosNotUploadReport', [1], [7, 8, 9, 10]],
  ['getPhotosNotUploadReport', [0], [13, 14]],
] as const)('%s %j finds %j', async (name, values, found) => {
  // The first six rows belong to report 12, 7 to 10 to report 1, 11 and 12 to report -1, and 13
  // and 14 to report 0. A row added anywhere but at the end shifts the expected ids above.
  await keep(
    { photoType: 'Audit_1_PRODUCT_9' },
    { photoType: 'Audit_10_POSM_3', dataUpload: 1 },
    { photoType: 'Audit_1_NOTE', fileUpload: 1 },
    { photoType: 'sale', guid: 'g' },
    { photoType: '5', fileUpload: null, dataUpload: null },
    { photoType: 'sale', guid: 'g', photoDesc: 'VERIFY' },
    ...['0', '1', '2', '2'].map((photoType) => ({ reportId: 1, photoType })),
    ...['-1', '-1'].map((photoType) => ({ reportId: -1, photoType })),
    { reportId: 0, shopId: 0, photoType: 'CMND_BEFORE' },
    { reportId: 0, shopId: 0, photoType: 'CMND_AFTER', photoPath: 'undefined', photoDate: 1 },
  );
  // The functions take different parameters, so a call through the union of their names would not
  // type-check without this cast.
  const read = byName[name] as (...values: unknown[]) => Promise<{ id: number }[]>;
  expect(ids(await read(...values))).toEqual(found);
});

// For a file of ours only the folder and the name count. What stood before them is replaced by the
// present documents folder, so a path saved under another folder still resolves. A web address
// stays whole even if it contains "files/Photo/".
test.each([
  ['file://Photo/a.jpg', 'Photo/a.jpg', 'file:///documents/Photo/a.jpg'],
  ['file:///data/user/0/vn.demo/files/Camera/a.jpg', 'Camera/a.jpg', 'file:///documents/Camera/a.jpg'],
  ['/var/mobile/Application/1-2/Documents/Photo/a.jpg', 'Photo/a.jpg', 'file:///documents/Photo/a.jpg'],
  ['/uploaded/20270101/a.jpg', undefined, 'http://localhost:4600/uploaded/20270101/a.jpg'],
  ['https://x.example/files/Photo/a.jpg', undefined, 'https://x.example/files/Photo/a.jpg'],
  ['content://media/1', undefined, 'content://media/1'],
  [null, undefined, undefined],
])('the path %s is our file %s and is shown from %s', async (photoPath, path, address) => {
  expect(ownPath(photoPath)).toBe(path);
  expect(await photoAddress(photoPath)).toBe(address);
});

test('a photo that this phone has sent is shown from the phone while its file is there', async () => {
  const path = '/uploaded/20270101/sent.jpg';
  await files.write('Photo/sent.jpg', '');
  expect(await photoAddress(path)).toBe('file:///documents/Photo/sent.jpg');
  // The second lookup must notice that the file is gone, so an address can't be remembered from
  // the first one.
  await files.remove('Photo/sent.jpg');
  expect(await photoAddress(path)).toBe('http://localhost:4600/uploaded/20270101/sent.jpg');
});

test('a new photo is unsent, and the server will know it by its day and name', async () => {
  const store = { shopId: shop, shopCode: 'S5', latitude: 10, longitude: 106 };
  const made = newPhoto({ shop: store, day, reportId: report, photoType: 'A', fullTimeAs: 'YYYY/MM/DD HH:mm:ss' });
  expect(made).toMatchObject({ shopCode: 'S5', photoDate: day, shopLat: 10, photoPath: null, fileUpload: 0 });
  expect(made.photoFullTime).toMatch(/^\d{4}\/\d\d\/\d\d /);
  await writes.InsertPhotosItem({ ...made, photoPath: storedPath('Photo/a.jpg') });
  const [row] = await reads.getAllPhotos(report, shop, day);
  // The folder "Photo" is dropped and the day takes its place: 20270101 and "Photo/a.jpg" give
  // "/uploaded/20270101/a.jpg". If no row was read, the value is undefined and the check fails.
  expect(row && serverPath(row.photoDate, row.photoPath)).toBe('/uploaded/20270101/a.jpg');
});

// Rows 1 and 2 differ in their report, rows 3 and 4 in their programme. The attendance writes are
// bound to report 1, so row 2 keeps its marks although store, day and type are the same. Deleting
// programme 1 removes row 3 but not "Audit_10_POSM_2".
test('marks and deletions only affect their report, type and programme', async () => {
  await keep(
    { reportId: 1, photoType: '0' },
    { photoType: '0', guid: '' },
    { photoType: 'Audit_1_POSM_2' },
    { photoType: 'Audit_10_POSM_2' },
  );
  await writes.UpdateAttendantStatus(shop, day, '0');
  await writes.UpdateTimeOT(2, 'kiểm kê', shop, day, '0');
  await writes.deletePhotosAuditUploaded(report, shop, day, 1);
  for (const guid of [undefined, '']) await earlier.deletePhotoByGuid(guid);
  const rows = await query('SELECT id, dataUpload, fileUpload, timeOT FROM photos');
  // Each inner list has the values in the order of the selected columns.
  expect(rows.map((row) => Object.values(row))).toEqual([
    [1, 1, 1, 2],
    [2, 0, 0, null],
    [4, 0, 0, null],
  ]);
});

// Of type "A", row 3 stays because its record is sent and its file is not. Rows 1 and 2 were never
// sent and row 4 is complete, so they go. Row 2 depends on `IS` in the statement: with `=`, its
// null would make the whole condition null, and the row would stay. Row 5 has another type, which
// also keeps it out of the count of 4.
test('a new request starts without photos, but those of a sent one stay until their files are sent', async () => {
  await keep({}, { dataUpload: null }, { dataUpload: 1 }, { dataUpload: 1, fileUpload: 1 }, { photoType: 'AB' });
  expect(await earlier.actualPhoto({ shopId: shop, workDate: day }, report, 'A')).toBe(4);
  await writes.deleteItemPhotoByType('A');
  expect(ids(await reads.getAllPhotos(report, shop, day))).toEqual([3, 5]);
});

// The fifth of January shows a mix-up of day and month, which would give "1.5.2027".
test.each(['2027/01/05 08:09:10', '2027-01-05 08:09:10'])('a photo was taken at %s', (photoFullTime) => {
  expect(reads.takenAt({ photoFullTime }).format('D.M.YYYY H:m:s')).toBe('5.1.2027 8:9:10');
});

test('all photos on the phone are listed with their visits, even those without one', async () => {
  await Insert(workResults, [{ shopId: shop, workDate: day, shopName: 'Minh Anh', shopCode: 'S5' }]);
  await keep({}, { shopId: 9 }, { photoPath: null });
  const rows = await reads.getAllPhotosLocal('shopId');
  // Row 2 has no visit at store 9, so its name is null, but it is still listed. Row 3 has no path
  // and is left out.
  expect(rows.map(({ id, nameView, imageId }) => [id, nameView, imageId])).toEqual([
    [2, null, 9],
    [1, 'Minh Anh', shop],
  ]);
});

test('photos chosen for sharing stay apart from the report of the same store', async () => {
  await Insert(mobileRaw, [{ shopId: shop, reportId: report, reportDate: day, jsonPhoto: '[]' }]);
  await updatePhotoReportZalo(shop, report, [{ a: 1 }]);
  await updatePhotoReportZalo(shop, report, [{ a: 2 }]);
  // The second list replaces the first, so one row is found. This needs a match on the null day,
  // which `=` never gives in SQL; the second call would then add another row.
  expect((await getPhotoReportZalo(shop, report)).map(({ jsonPhoto }) => jsonPhoto)).toEqual(['[{"a":2}]']);
  expect(await query('SELECT jsonPhoto FROM mobileRaw WHERE reportDate IS NOT NULL')).toEqual([{ jsonPhoto: '[]' }]);
});
