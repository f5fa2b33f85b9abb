import { firstStop } from '@/core/checks/checks';
import { type AuditFacts, groupChecks, packChecks } from './checks';

// If all checks pass, the user is asked whether to send. The mocked dialog refuses, which stops without a text.
jest.mock('@/core/overlay/dialogs');
const ASKED = undefined;

const answer = (itemId: number, displayRef: string, more?: object) =>
  ({ itemId, displayRef, kpi2: 'SN001', kpi3: 1, upload: 0, ...more }) as AuditFacts['rows'][number];
const item = (id: number, refName: string, itemName: string) =>
  ({ id, refName, itemName }) as AuditFacts['items'][number];
const photo = (photoType: string) => ({ photoType }) as AuditFacts['photos'][number];

const tv = answer(1, 'PRODUCT');
const added = answer(9, 'PRODUCT', { target: -1, kpi4: 9, kpi4Name: 'Loa' });
const fault = answer(8, 'ISSUE', { target: -1, kpi4: 8, kpi4Name: 'Kệ' });
const [pack, change, other] = [
  { id: 1, name: 'Theo gói?' },
  { id: 2, name: 'Thay đổi?' },
  { id: 3, name: 'Vắng khách?' },
];

const facts: AuditFacts = {
  programme: { id: 5, name: 'Gói', fieldSetting: null, visit: 1, isPhotos: 1 },
  questions: [pack, change],
  answers: [true, true],
  note: '',
  rows: [tv],
  items: [item(1, 'PRODUCT', 'Tivi'), item(2, 'POSM', 'Khung')],
  incomplete: [],
  incompleteAdded: [],
  photos: [photo('5_A'), photo('Audit_5_PRODUCT_1')],
  kinds: [{ code: '5_A', nameVN: 'Kệ', numberIMG: 1 }],
  isSteered: false,
};
const neverSent = { programme: { ...facts.programme, visit: 0 } };
const noPack = { answers: [false, true], rows: [added, tv] };
const twoShort = {
  photos: [photo('15_A')],
  kinds: [...facts.kinds, { code: '5_B', nameVN: 'Quầy', numberIMG: 2 }, { code: '5_C', nameVN: 'Khác', numberIMG: 0 }],
};
const shortTexts = [
  'Vui lòng chụp đủ số lượng hình cho: Kệ (1 tấm )',
  'Vui lòng chụp đủ số lượng hình cho: Quầy (2 tấm )',
].join('\n');
const unfinished = 'Bạn chưa làm xong cho item: \n';
const removeAdded =
  'Bạn đã thêm PRODUCT(POSM) thay thế, vui lòng tick chọn không cho câu hỏi: Theo gói? (Hoặc bạn xoá các mục đã thêm)';
const tickChange =
  'Tháng này bạn chưa gửi báo cáo cho gói trưng bày này, vui lòng tích chọn CÓ (Có thay đổi gì so với lần trước không?), sau đó làm báo cáo và chụp hình đầy đủ.';

test.each<[string, Partial<AuditFacts>, string | undefined]>([
  ['a complete audit', {}, ASKED],
  ['one that is sent', { answers: [null, null], rows: [{ ...tv, upload: 1 }] }, 'Bạn đã gửi báo cáo.'],
  ['an open question', { answers: [true, null] }, 'Bạn chưa chọn câu trả lời cho câu hỏi: \nThay đổi?'],
  ['an optional one', { questions: [pack, change, { ...other, question: '' }], answers: [true, true, null] }, ASKED],
  ['no answer', { rows: [] }, 'Bạn chưa làm báo cáo'],
  [
    'an item without its count, before what was added',
    {
      incomplete: [{ id: 2, refName: 'POSM', itemName: 'Khung' }],
      incompleteAdded: [{ itemId: 9, displayRef: 'PRODUCT', kpi4Name: 'Loa' }],
    },
    `POSM: ${unfinished}Khung\n( Nếu chọn 'Có' bạn phải nhập số lượng, số lượng > 0 )`,
  ],
  [
    'a fault without its text',
    { incompleteAdded: [{ itemId: 8, displayRef: 'ISSUE', kpi4Name: 'Kệ' }] },
    `ISSUE: ${unfinished}Kệ\n( Vui lòng nhập vấn đề. )`,
  ],
  [
    'a short serial',
    { rows: [answer(1, 'PRODUCT', { kpi2: 1234 })] },
    `PRODUCT: ${unfinished}Tivi\n( Bạn phải nhập IMEI`,
  ],
  ['a short serial behind the newest', { rows: [tv, answer(3, 'PRODUCT', { kpi2: '1' })] }, ASKED],
  ['photos of other programmes', twoShort, shortTexts],
  ['short photos and another fault', { ...twoShort, rows: [added] }, `${shortTexts}\n${removeAdded}`],
  [
    'no pack and no replacement',
    { answers: [false, true], rows: [fault] },
    'Bạn chưa thêm PRODUCT(POSM) thay thế. Vui lòng tick chọn có cho câu hỏi: \nTheo gói?',
  ],
  ['no reason', noPack, 'Vui lòng nhập lý do khi cửa hàng không trưng bày theo gói.'],
  ['a short reason', { ...noPack, note: '123456789' }, 'Vui lòng nhập lý do nhiều hơn 10 ký tự.'],
  ['a reason', { ...noPack, note: '1234567890' }, ASKED],
  [
    'a bare item, in place of an earlier fault',
    { isSteered: true, rows: [added, tv] },
    'PRODUCT: Vui lòng chụp hình cho (Loa)',
  ],
  [
    'a missing reason before a bare item',
    { ...noPack, isSteered: true },
    'Vui lòng nhập lý do khi cửa hàng không trưng bày theo gói.',
  ],
  ['a bare item where nothing is added', { photos: [photo('5_A')] }, ASKED],
  ['no change', { answers: [true, false], ...twoShort }, ASKED],
  ['no change in a month without an audit', { ...neverSent, answers: [true, false] }, tickChange],
  ['a programme that does not ask, and was sent', { questions: [], answers: [], ...twoShort }, ASKED],
  [
    'a programme that does not ask, and was not sent',
    { questions: [], answers: [], ...neverSent, ...twoShort },
    shortTexts,
  ],
  ['the same, complete', { questions: [], answers: [], ...neverSent }, ASKED],
])('a pack with %s', async (_, more, text) => {
  expect((await firstStop(packChecks, { ...facts, ...more }))?.text).toBe(text);
});

const shop = { questions: [pack], rows: [] };
test.each<[Partial<AuditFacts>, string | undefined]>([
  [{ questions: [], answers: [] }, ASKED],
  [{ answers: [true] }, ASKED],
  [{ answers: [null], ...twoShort }, `${shortTexts}\nBạn chưa chọn câu trả lời ( Theo gói? ?)`],
  [{ answers: [false] }, 'Vui lòng nhập lý do khi bạn chọn cửa hàng không trưng bày theo gói.'],
  [{ answers: [false], note: '123456789' }, 'Vui lòng nhập lý do nhiều hơn 10 ký tự.'],
  [{ answers: [false], note: '1234567890' }, ASKED],
])('an audit by groups with %j: %s', async (more, text) => {
  expect((await firstStop(groupChecks, { ...facts, ...shop, ...more }))?.text).toBe(text);
});
