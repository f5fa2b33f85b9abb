/*
 * Sends an invoice with two photos and checks what reaches the server and which photos are still
 * waiting afterwards. The replaced `fetch` plays two servers: it answers file uploads by the names
 * in `refused`, and other requests with `status`, keeping their content in `sent`. The tests steer
 * it by changing these shared variables, which are set anew before each test.
 */
import { hasUnsaved } from '@/core/view/unsaved';
import { files } from '@/platform/files';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '../database';
import { getPhotosByGuiIdUpload } from '../photos/photoReads';
import { InsertPhotosItem } from '../photos/photoWrites';
import { SelloutAPI } from './SelloutAPI';
import { type InvoiceEnd, SendAllVerify } from './verification';

jest.mock('@/core/overlay/toasts');

const invoice = { detailId: 3, shopId: 5, guiId: 'g', note: 'own' };
const waiting = () => getPhotosByGuiIdUpload('g', 5);

let refused: string[];
let sent: { typeSend: string; note: string; jsonPhoto: string }[];
let status: number;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  [refused, sent, status] = [[], [], 200];
  globalThis.fetch = async (_, options) => {
    const read = JSON.parse(String(options?.body));
    // Only the body of a file has a `PhotoName`. An invoice is encoded twice, so `read` is still a
    // text here and needs the second parse below.
    if (read.PhotoName) return Response.json({ status: refused.includes(read.PhotoName) ? 500 : 100 });
    sent.push(JSON.parse(read));
    return Response.json({ status, messeger: 'ok' });
  };
  const photo = { shopId: 5, photoDate: 20270101, photoDesc: 'VERIFY', guid: 'g', dataUpload: 0, fileUpload: 0 };
  for (const name of ['a.jpg', 'b.jpg']) {
    await files.write(`Photo/${name}`, btoa(name));
    await InsertPhotosItem({ ...photo, photoPath: `file://Photo/${name}` });
  }
});

const send = async (end: InvoiceEnd) => {
  const answer = jest.fn();
  // The photos are read anew for each attempt, so a photo that an accepted invoice has marked
  // doesn't go again.
  await SendAllVerify(invoice, await waiting(), end, 'why', answer);
  return answer.mock.calls;
};

test('an invoice is sent once all its photos have arrived, and only an accepted one marks them', async () => {
  refused = ['a.jpg'];
  // One refused file is enough to hold the invoice back: `sent` stays empty and both photos keep
  // waiting.
  expect(await send('submit')).toEqual([[{ status: 500, messeger: 'Xảy ra lỗi khi gửi hình!' }]]);
  expect([sent.length, (await waiting()).length]).toEqual([0, 2]);

  [refused, status] = [[], 400];
  await send('submit');
  // A submitted invoice keeps its own note; the reason 'why' is used when it is cancelled.
  expect(sent).toMatchObject([{ typeSend: 'submit', note: 'own' }]);
  expect(JSON.parse(sent[0]?.jsonPhoto ?? '')).toMatchObject([{ photoPath: '/uploaded/20270101/a.jpg' }, {}]);
  // The files have arrived, but the invoice was refused with 400, so its photos must remain for
  // another attempt.
  expect(await waiting()).toHaveLength(2);

  status = 200;
  expect(await send('submit')).toEqual([[{ status: 200, messeger: 'ok' }]]);
  expect(await waiting()).toHaveLength(0);
});

test('the application does not restart while an invoice or the files of its photos are being sent', async () => {
  const { fetch } = globalThis;
  const isHeld: boolean[] = [];
  globalThis.fetch = (address, options) => {
    isHeld.push(hasUnsaved());
    return fetch(address, options);
  };
  await send('submit');
  // Three requests were made, two for the files and one for the invoice, and the hold was in force
  // during each.
  expect(isHeld).toEqual([true, true, true]);
});

test('a cancelled invoice is sent without the files of its photos', async () => {
  // Both files would be refused, so the success below shows that a cancellation doesn't depend on
  // them. The photos stay unmarked even though it is accepted.
  refused = ['a.jpg', 'b.jpg'];
  expect(await send('cancel')).toEqual([[{ status: 200, messeger: 'ok' }]]);
  expect(sent).toMatchObject([{ typeSend: 'cancel', note: 'why' }]);
  expect(await waiting()).toHaveLength(2);
});

test('accepted evidence marks the photos that it names', async () => {
  const itemPhoto = JSON.stringify([
    { shopId: 5, photoDate: 20270101, photoType: 'VAT_1', photoName: 'a.jpg', reportId: 0 },
  ]);
  // Gives both photos the type and report that `itemPhoto` names, so that only the file name tells
  // them apart.
  await query("UPDATE photos SET photoType = 'VAT_1', reportId = 0");
  const marked = () => query('SELECT id FROM photos WHERE dataUpload = 1');
  const told = jest.fn();
  // The loop assigns the shared `status` that `fetch` answers with: first a refusal, which marks
  // nothing, then an acceptance, which marks photo 1 alone.
  for (status of [400, 200]) {
    await SelloutAPI.UploadDataEvident([{ saleId: 1, itemUpdate: '{}', itemPhoto }], told);
    expect(await marked()).toEqual(status === 200 ? [{ id: 1 }] : []);
  }
  expect(told.mock.calls).toEqual([
    ['ok', false],
    ['ok', true],
  ]);
});
