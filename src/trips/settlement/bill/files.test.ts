import { URLDEFAULT } from '@/editions/config';
import type { BillFileEntry } from '../bills';
import { type BillPhoto, countFile, type FileChanges, filesOf, hasAll, isLink, sizeText, waits } from './files';

const file = (link: string, more: Partial<BillFileEntry> = {}): BillFileEntry => ({
  type: 0,
  link,
  name: link,
  ...more,
});
const photo = (name: string, guid = 'now', fileUpload = 0) =>
  ({ photoPath: `file://Photo/${name}`, photoDate: 20270104, guid, fileUpload, size: 9 }) as BillPhoto;
const sent = { itemId: 1, billFile: JSON.stringify([file('a', { index: 1, isSend: 1 }), file('b', { index: 2 })]) };
const own = '/uploaded/20270104/p.jpg';

test.each<[string, Partial<FileChanges>, BillPhoto[], string[]]>([
  ['nothing has happened', {}, [photo('old.jpg', 'before')], ['a', 'b']],
  ['some come', { added: [file('c')] }, [photo('p.jpg')], ['a', 'b', 'c', own]],
  ['some go, a photo too', { added: [file('c')], removed: ['a', 'c', own] }, [photo('p.jpg')], ['b']],
  ['the server names one by its whole address', { added: [file(`${URLDEFAULT}b`)] }, [], ['a', 'b']],
  ['the server has got one whose answer was lost', { added: [file('b'), file('c')] }, [], ['a', 'b', 'c']],
])('the files of a bill when %s', (_, changes, photos, links) => {
  const files = filesOf(sent, { guid: 'now', ...changes }, photos);
  expect(files.map(({ link }) => link)).toEqual(links);
  expect(hasAll(sent, files)).toBe(links.join() === 'a,b');
});

test('the link of a photo has its day, and the photo waits until its file is sent', () => {
  const [taken] = filesOf({ itemId: 1 }, { guid: 'now' }, [photo('p.jpg')]);
  expect(taken).toEqual({ index: 1, type: 2, link: own, name: 'p.jpg', uri: 'file://Photo/p.jpg', size: 9 });
  expect([photo('p.jpg'), photo('p.jpg', 'now', 1)].map((one) => taken && waits(taken, [one]))).toEqual([true, false]);
});

test('an unknown kind counts as a document', () =>
  expect(countFile([0, 1, 2, 2, 9].map((type) => file('a', { type })))).toEqual({
    fileByDoc: 2,
    fileByLink: 1,
    fileByImage: 2,
  }));

test.each([
  ['hoadon.vn', true],
  ['https://hoadon-1.com.vn/xem?ma=1#2', true],
  ['//hoadon.vn:80', true],
  ['HTTP://HOADON.VN/a b', true],
  ['hoadon', false],
  ['hoadon.v', false],
  ['mailto:a@hoadon.vn', false],
  ['xem hoadon.vn', false],
  ['hoadon.vn/a\nb', false],
])('%p as a link: %p', (text, expected) => expect(isLink(text)).toBe(expected));

test.each([
  [1_000_000, '1.00MB, '],
  [999_999, '1000.00KB, '],
  [12_345, '12.35KB, '],
  [undefined, ''],
])('%p bytes are %p', (bytes, text) => expect(sizeText(bytes)).toBe(text));
