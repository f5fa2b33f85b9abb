import { newPhoto } from '@/storage/photos/newPhoto';
import { cardIn } from './identityCard';
import { passwordFault } from './password/rules';
import { groupsOf, isFilledIn, photosIn, withPhotos } from './rules';

test('consecutive records with the same id form one group, with the name and settings of the first', () => {
  const card = (Ref_Code: string) => [{ Ref_Code }];
  const groups = groupsOf([
    { GroupId: 1, GroupName: 'A', isEditData: '1', isOpen: true, DetailList: card('a') },
    { GroupId: 1, GroupName: 'B', isEditData: 0, DetailList: card('b') },
    { GroupId: 2, isOpen: 0 },
  ]);
  expect(groups).toEqual([
    { key: '1', name: 'A', isEditable: true, beginsOpen: true, cards: [card('a'), card('b')] },
    { key: '2', name: '', isEditable: false, beginsOpen: false, cards: [[]] },
  ]);
});

test.each([
  ['123456789', 12, true],
  ['079198001234', 12, false],
  ['1', undefined, false],
  ['', undefined, true],
  [null, undefined, true],
  [0, undefined, true],
  [7, 12, false],
  ['[]', undefined, true],
])('a required value %j with a minimum length of %s is missing: %s', async (value, MaxLength, isMissing) => {
  const field = { Ref_Code: 'a', ItemName: 'Số CCCD', MaxLength };
  const check = (IsRequired: number) => isFilledIn({ fields: [{ ...field, IsRequired }], record: { a: value } });
  expect(await check(0)).toBe(false);
  expect(await check(1)).toEqual(
    isMissing && { title: 'Chú ý', text: expect.stringMatching(/:\n- Số CCCD$/), at: { field: 'a' } },
  );
});

test('new photos come before older ones, and none appears twice', () => {
  const taken = (name: string) => ({
    ...newPhoto({ shop: { shopId: 1 }, day: 20270102, reportId: 0, photoType: 'papers' }),
    photoPath: `file://Photo/${name}.jpg`,
  });
  const photos = [taken('b'), taken('c')] as Parameters<typeof withPhotos>[1];
  const record = { fullName: 'Hà', papers: '[{"photoPath":"/uploaded/20270101/a.jpg"}]' };
  const once = withPhotos(record, photos);
  expect(photosIn(once.papers).map(({ photoPath }) => photoPath)).toEqual([
    '/uploaded/20270102/c.jpg',
    '/uploaded/20270102/b.jpg',
    '/uploaded/20270101/a.jpg',
  ]);
  // This happens after a save whose answer got lost.
  expect(photosIn(withPhotos(once, photos).papers)).toHaveLength(3);
  expect(photosIn(withPhotos({ papers: 'a text' }, photos).papers)).toHaveLength(2);
});

const card = {
  identityCardNumber: '079198001234',
  identityCardNumberOld: '',
  fullName: 'Hà',
  gender: 'Nữ',
  permanentAddress: 'Quận 1',
};

test.each([
  ['079198001234||Hà|12051998|Nữ|Quận 1|15082021', { ...card, birthday: '12/05/1998', identityCardDate: '15/08/2021' }],
  ['079198001234||Hà|31041998|Nữ|Quận 1|', card],
  ['079198001234||Hà|12051998|Nữ|Quận 1', undefined],
  ['https://quellora.example', undefined],
])('the QR code %s is read as %j', (code, expected) => expect(cardIn(code)).toEqual(expected));

const rule = 'Mật khẩu phải có chữ cái, chữ số và phải tối thiểu 8 ký tự';

test.each([
  ['', '', '', 'Vui lòng nhập mật khẩu cũ'],
  ['a', '', '', 'Vui lòng nhập mật khẩu mới'],
  ['a', 'b', '', 'Vui lòng nhập lại mật khẩu mới'],
  ['a', 'Abcdefg1', 'abcdefg1', 'Vui lòng kiểm tra lại xác nhận mật khẩu mới'],
  ['a', 'abcdef1', 'abcdef1', rule],
  ['a', '12345678', '12345678', rule],
  ['a', 'abcdefgh', 'abcdefgh', rule],
  ['a', 'abcdef_1', 'abcdef_1', rule],
  ['a', 'abcdefg1', 'abcdefg1', undefined],
])('from %s to %s, confirmed as %s: %s', (currentPassword, newPassword, confirmNewPassword, fault) =>
  expect(passwordFault({ currentPassword, newPassword, confirmNewPassword })).toBe(fault),
);
