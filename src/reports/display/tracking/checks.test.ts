import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { checksOf, type Facts } from './checks';
import type { TrackingSettings } from './settings';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const row = (category: string, display: number | null, more = {}) =>
  ({ competitorName: 'Jotha', category, display, price: null, ...more }) as Facts['rows'][number];
const rows = [row('Tivi', 3), row('Loa', null)];
const photosOf = (...types: string[]) => types.map((photoType) => ({ photoType, dataUpload: 0 }));
const groups = [
  { code: 'TV', nameVN: 'Khu tivi', numberIMG: 2 },
  { code: 'ALL', nameVN: 'Toàn cảnh', numberIMG: 1 },
];
const byCategory = { isConstraint: 1, isTakeByCate: 1 };

const cases: [string, TrackingSettings, Partial<Facts>, string | undefined][] = [
  ['nothing is needed', { image: 3 }, {}, undefined],
  [
    'nothing entered',
    {},
    { rows: [row('Loa', null)] },
    'Vui lòng nhập dữ liệu đầy đủ trước khi gửi báo cáo lên hệ thống',
  ],
  ['a price alone is an entry', {}, { rows: [row('Loa', null, { price: 0 })] }, undefined],
  ['each item', { isCheckAll: '1' }, {}, 'Vui lòng nhập dữ liệu Jotha - Loa'],
  [
    'an item that takes a text',
    { isCheckAll: 1 },
    { rows: [row('Tivi', null, { isInputText: 1, textValue: 'Kệ mới' })] },
    undefined,
  ],
  [
    'its missing text',
    { isCheckAll: 1 },
    { rows: [row('Loa', 3, { isInputText: 1 })] },
    'Vui lòng nhập dữ liệu Jotha - Loa',
  ],
  ['items without a category', { isCheckAll: 1, isOnlyItem: 1 }, {}, 'Vui lòng nhập dữ liệu Jotha - Đối thủ'],
  [
    'the first short group',
    { isConstraint: 1, image: 0, ImageByList: groups },
    { photos: photosOf('TV') },
    'Vui lòng chụp 2 tấm hình cho Khu tivi.(1/2)',
  ],
  [
    'photos of an earlier send',
    { isConstraint: 1, image: 1 },
    { photos: [{ photoType: 'TV', dataUpload: 1 }] },
    'Vui lòng chụp 1 tấm hình cho báo cáo.(0/1)',
  ],
  [
    'each category',
    { ...byCategory, image: 1, imageByCate: 1 },
    { photos: photosOf('Tivi') },
    'Vui lòng chụp 1 tấm hình cho Loa. (0/1)',
  ],
  [
    'the report beside its categories',
    { ...byCategory, image: 1, imageByCate: 1 },
    { photos: ['Tivi', 'Loa'].map((photoType) => ({ photoType, dataUpload: 1 })) },
    'Vui lòng chụp 1 tấm hình cho báo cáo.(0/1)',
  ],
  [
    'all groups of a category',
    { ...byCategory, isTakeTemplate: 1, ImageByList: { Loa: groups } },
    { photos: photosOf('TV_Tivi') },
    'Loa: Vui lòng chụp 2 tấm hình cho Khu tivi, Loa: Vui lòng chụp 1 tấm hình cho Toàn cảnh, ',
  ],
];

test.each(cases)('before a send: %s', async (_, settings, facts, text) => {
  expect((await firstStop(checksOf(settings), { rows, photos: [], ...facts }))?.text).toBe(text);
});
