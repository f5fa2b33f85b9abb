import { hasUnsaved } from '@/core/view/unsaved';
import { fakeAddresses } from '@/platform/files/index.fake';
import { fakeShortToasts } from '@/platform/shortToast/index.fake';
import { uploadFilePDF } from './documents';

const answer = jest.fn();
const sent: Record<string, string>[] = [];
const [success, failure] = [jest.fn(), jest.fn()];
const documents = ['đơn 1.PDF', '../../b.jpg', 'c'].map((name, index) => ({ name, uri: `content://${index}` }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  fakeShortToasts.length = sent.length = 0;
  fakeAddresses.clear();
  for (const { uri } of documents) fakeAddresses.set(uri, 'AAAA');
  answer.mockReset().mockImplementation(async () => ({ statusId: 200, messager: `doc/${sent.length}` }));
  globalThis.fetch = async (_, options) => {
    const headers = options?.headers as Record<string, string>;
    sent.push({ ...JSON.parse(String(options?.body)), Year: headers.Year, fileType: headers.fileType });
    return new Response(JSON.stringify(await answer()));
  };
});

test('documents go one after another, under names of our own', async () => {
  await uploadFilePDF(documents, 2027, 1, success, failure, 'resign');
  const name = expect.stringMatching(/^[\w-]+(\.PDF|\.jpg)?$/);
  expect(sent).toEqual(documents.map(() => ({ FileData: 'AAAA', FileName: name, Year: '2027', fileType: 'resign' })));
  expect(success.mock.calls).toEqual([
    [documents.map(({ uri }, index) => ({ filePath: `doc/${index + 1}`, fileUri: uri }))],
  ]);
});

test('the application does not start again by itself while they go', async () => {
  const held: boolean[] = [];
  answer.mockImplementation(async () => {
    held.push(hasUnsaved());
    return { statusId: 200, messager: 'doc/1' };
  });
  await uploadFilePDF(documents, 2027, 1, success, failure, 'invoice');
  expect([...held, hasUnsaved()]).toEqual([true, true, true, false]);
});

test.each([
  ['refused', async () => ({ statusId: 500 }), 0],
  ['taken to no place', async () => ({ statusId: 200 }), 0],
  ['lost', () => Promise.reject(new TypeError('offline')), 1],
])('a second document that is %s ends it, once', async (_, reply, toasts) => {
  answer.mockResolvedValueOnce({ statusId: 200, messager: 'doc/1' }).mockImplementation(reply);
  await uploadFilePDF(documents, 2027, 1, success, failure, 'resign');
  expect([sent.length, success.mock.calls.length, failure.mock.calls.length]).toEqual([2, 0, 1]);
  expect(fakeShortToasts.length).toBe(toasts);
});

test.each([
  ['cannot be read', () => fakeAddresses.clear()],
  ['is empty', () => fakeAddresses.set('content://0', '')],
])('a document that %s is a failure', async (_, spoil) => {
  spoil();
  await uploadFilePDF(documents, 2027, 1, success, failure, 'invoice');
  expect([sent.length, failure.mock.calls.length]).toEqual([0, 1]);
});
