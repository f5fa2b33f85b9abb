import { firstStop } from '@/core/checks/checks';
import { cancelChecks, submitChecks } from './checks';
import { accepted, changed, type Invoice, type InvoiceField, type InvoicePhoto } from './invoice';

type Values = Partial<Invoice>;
const invoice = (more: Values): Invoice => ({ detailId: 1, shopId: 5, guiId: 'g', status: 1, ...more }) as Invoice;
const withField = (field: Partial<InvoiceField>, more: Values): Values => ({
  isLockCheckImage: 1,
  listMasterEdit: JSON.stringify([field]),
  ...more,
});
const atServer: InvoicePhoto = { isPhotoSystem: 1 };
const digits = '{"serialOnlyNumber":1}';

test.each<[string | undefined, Values, InvoicePhoto[]?]>([
  ['Bạn phải chụp hình hoá đơn trước khi gửi!', {}, [atServer]],
  [undefined, { status: 4, numPhoto: 2 }, [atServer, atServer]],
  ['Số lượng hình ảnh phải tối thiểu : 2 hình!!', { numPhoto: 2 }, [{}, atServer]],
  ['Số lượng hình ảnh phải tối thiểu : 1 hình!!', { isLockCheckImage: 1, numPhoto: 1 }],
  ['Số Seri không được để trống', withField({ ref_Name: 'serial', isRequired: 3 }, {})],
  [
    'Số Seri chưa đúng định dạng, Seri phải đủ 6 kí tự',
    withField({ ref_Name: 'serial', numberValue: 6 }, { serial: '12345' }),
  ],
  [undefined, withField({ ref_Name: 'serial', isRequired: 2, numberValue: 6 }, { serial: '12345' })],
  [
    'Số Seri chỉ chứa số và không chứa kí tự hoặc kí tự đặc biệt!',
    withField({ ref_Name: 'serial', isRequired: 2 }, { serial: 'ABC', config: digits }),
  ],
  ['Bạn chưa chọn loại hàng hoá', withField({ ref_Name: 'itemClassify', isRequired: 1 }, { itemClassify: 'null' })],
  ['Tên khách hàng ngắn, nhập ít nhất 5 ký tự', withField({ ref_Name: 'customer', isRequired: 1, numberValue: 5 }, {})],
  ['Số điện thoại không đúng định dạng', withField({ ref_Name: 'address' }, { phone: '12' })],
])('%s', async (text, values, photos = []) => {
  expect((await firstStop(submitChecks, { invoice: invoice(values), photos }))?.text).toBe(text);
});

test('a wrong phone number leads to its own field, whichever is checked', async () => {
  const wrong = invoice(withField({ ref_Name: 'address' }, { phone: '12' }));
  expect((await firstStop(submitChecks, { invoice: wrong, photos: [] }))?.at).toEqual({ field: 'phone' });
});

test.each([
  ['', 'Bạn phải nhập ghi chú trước khi huỷ hoá đơn!'],
  ['abcd', 'Ghi chú phải lớn hơn 5 ký tự!'],
  ['abcde', undefined],
])('the refusal of a cancellation with the note "%s": %s', async (note, text) => {
  expect((await firstStop(cancelChecks, { note }))?.text).toBe(text);
});

test.each<[Values, Partial<InvoiceField>, string, Values]>([
  [{ isEditInfo: 0 }, { ref_Name: 'customer' }, 'An', {}],
  [{ isEditInfo: 2 }, { ref_Name: 'customer' }, 'An', { customer: 'An' }],
  [{ isEditInfo: 3, config: digits }, { ref_Name: 'serial' }, '12a', { serial: '12' }],
  [{ isEditInfo: 2, config: digits }, { ref_Name: 'serial' }, '12', {}],
  [{ isEditInfo: 3 }, { ref_Name: 'serial' }, '12', {}],
  [{ isEditInfo: 2, config: digits }, { ref_Name: 'note', ref_Code: 'template' }, '12a', { note: '12' }],
  [{ isEditInfo: 2 }, { ref_Name: 'note', ref_Code: 'template' }, '12a', { note: '12a' }],
  [{ isEditInfo: 1 }, { ref_Name: 'phone', ref_Code: 'phone' }, '090-123', { phone: '090123' }],
  [{ isEditInfo: 1, phone: '09' }, { ref_Name: 'phone', ref_Code: 'phone' }, '090123456789', { phone: '09' }],
])('in %j, typing into %j: "%s"', (values, field, text, change) => {
  expect(changed(invoice(values), field as InvoiceField, text)).toEqual(change);
});

test.each<[Values, 'submit' | 'cancel', Values]>([
  [{}, 'submit', { status: 2, isShowSend: 0, isEditInfo: 0 }],
  [{}, 'cancel', { status: -2, isEditInfo: 0 }],
  [{ status: 4, isShowSend: 1 }, 'submit', { status: 4, isShowSend: 1, isEditInfo: 1 }],
  [{ status: 4, serial: 'A' }, 'submit', { status: 4, isEditInfo: 0 }],
])('%j after an accepted %s', (values, end, expected) => {
  const sent = accepted(invoice(values), end, [{ photoDate: 20270101, photoPath: 'file://Photo/a.jpg' }]);
  expect(sent).toMatchObject(expected);
  if (end === 'cancel') return expect(sent.listPhoto).toBeUndefined();
  expect(JSON.parse(sent.listPhoto ?? '')).toMatchObject([{ photoPath: '/uploaded/20270101/a.jpg', isPhotoSystem: 1 }]);
});
