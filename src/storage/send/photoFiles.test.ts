import { hasUnsaved } from '@/core/view/unsaved';
import { files } from '@/platform/files';
import { fakeShortToasts } from '@/platform/shortToast/index.fake';
import * as sqlite from '@/platform/sqlite';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '../database';
import { InsertPhotosItem, UpdatePhotosEditItem } from '../photos/photoWrites';
import { PostFile, uploadAllDataPhoto } from './photoFiles';

type Answer = (name: string) => Promise<object>;
const accept: Answer = async () => {
  await new Promise((later) => setTimeout(later, 1));
  return { status: 100, messeger: 'Đã lưu' };
};
let answer: Answer;
/** The names of the files that the server accepted. */
let accepted: string[];
let [now, most] = [0, 0];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  fakeShortToasts.length = 0;
  accepted = [];
  answer = accept;
  [now, most] = [0, 0];
  globalThis.fetch = async (_, options) => {
    const { PhotoName, PhotoData } = JSON.parse(String(options?.body));
    most = Math.max(most, ++now);
    const reply = await answer(PhotoName).finally(() => now--);
    if ('status' in reply && reply.status === 100) accepted.push(PhotoName + PhotoData);
    return new Response(JSON.stringify(reply));
  };
});

/** Takes photos of which the server has neither the record nor the file. */
async function take(...names: string[]) {
  for (const name of names) {
    await files.write(`Photo/${name}`, btoa(name));
    await InsertPhotosItem({ photoDate: 20270101, photoPath: `file://Photo/${name}`, dataUpload: 0, fileUpload: 0 });
  }
}
const whole = (...names: string[]) => names.map((name) => name + btoa(name));
const unsent = async () => (await query<{ id: number }>('SELECT id FROM photos WHERE fileUpload = 0')).length;
/** Waits until no file is being sent any more. */
const quiet = async () => {
  for (let [still, last] = [0, '']; still < 30; still++) {
    await unsent();
    await new Promise((later) => setTimeout(later, 5));
    const state = `${now} ${accepted.length}`;
    if (state !== last) still = 0;
    last = state;
  }
};
const many = Array.from({ length: 30 }, (_, index) => `${index}.jpg`);

test('every file arrives once, a few at a time, however often it is asked for', async () => {
  await take(...many);
  const told = jest.fn();
  await Promise.all([PostFile(), PostFile()]);
  await uploadAllDataPhoto(await query('SELECT * FROM photos'), told, true);
  await quiet();
  await PostFile();
  await quiet();
  expect(accepted.sort()).toEqual(whole(...many).sort());
  expect([most, told.mock.calls.length, fakeShortToasts.length, await unsent()]).toEqual([2, 30, 30, 0]);
});

test('the application may begin a new day while files are still being sent', async () => {
  await take(...many);
  await PostFile();
  expect(hasUnsaved()).toBe(false);
  await quiet();
  expect(await unsent()).toBe(0);
});

test('a refused file stays and says so, and the next run takes only what is left', async () => {
  await take(...many);
  answer = async (name) => (Number.parseInt(name, 10) % 2 ? { status: 200, messeger: 'Đầy' } : accept(name));
  const [ok, refused] = [jest.fn(), jest.fn()];
  await uploadAllDataPhoto(await query('SELECT * FROM photos'), ok, refused);
  await quiet();
  expect([ok.mock.calls.length, refused.mock.calls.length, await unsent()]).toEqual([15, 15, 15]);
  expect(fakeShortToasts).toContain('Vui lòng vào album để up lại hình, Lỗi: Đầy');
  answer = accept;
  await PostFile();
  await quiet();
  expect(accepted.sort()).toEqual(whole(...many).sort());
});

test('without a network every caller is told, and nothing counts as sent', async () => {
  await take('a.jpg');
  answer = () => Promise.reject(new TypeError('offline'));
  const refused = jest.fn();
  await uploadAllDataPhoto(await query('SELECT * FROM photos'), true, refused);
  await uploadAllDataPhoto([{ photoPath: 'file://Photo/none.jpg' }], true, refused);
  await quiet();
  expect([refused.mock.calls.length, fakeShortToasts, await unsent()]).toEqual([
    2,
    ['Vui lòng vào album để up lại hình, Lỗi: TypeError: offline'],
    1,
  ]);
});

test('an empty file does not count as sent', async () => {
  await take('a.jpg', 'b.jpg');
  await files.write('Photo/a.jpg', '');
  await PostFile();
  await quiet();
  expect([accepted, await unsent()]).toEqual([whole('b.jpg'), 1]);
});

test('a reload in the middle sends the rest, and only the rest', async () => {
  await take(...many);
  let left = 10;
  const hanging: ((error: Error) => void)[] = [];
  answer = (name) => (left-- > 0 ? accept(name) : new Promise((_, fail) => hanging.push(fail)));
  await PostFile();
  await quiet();
  expect(await unsent()).toBe(20);
  answer = accept;
  // Only the files and the database survive a reload.
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/platform/sqlite', () => sqlite);
    jest.doMock('@/platform/files', () => ({ files }));
    await require('./photoFiles').PostFile();
  });
  await quiet();
  expect(accepted.sort()).toEqual(whole(...many).sort());
  while (hanging.length) {
    for (const fail of hanging.splice(0)) fail(new Error('gone'));
    await quiet();
  }
});

test('a picture drawn while the old one travels has still to be sent', async () => {
  await take('a.jpg');
  await files.write('Photo/drawn.jpg', 'AAAA');
  answer = async (name) => {
    if (name === 'a.jpg') await UpdatePhotosEditItem({ id: 1, photoPath: 'file://Photo/drawn.jpg', guid: 'g' });
    return accept(name);
  };
  await PostFile();
  await quiet();
  expect(await unsent()).toBe(1);
  await PostFile();
  await quiet();
  expect([accepted, await unsent()]).toEqual([[...whole('a.jpg'), 'drawn.jpgAAAA'], 0]);
});
