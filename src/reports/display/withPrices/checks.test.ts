import { type Checks, firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { isPhotoNoData } from '@/storage/display/products';
import type { DisplayFacts, EnteredRow } from '../frame/checks';
import { checksOfBrands, checksOfOwnBrand, checksWithPlaces } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/display/products');
jest.mocked(confirm).mockResolvedValue(true);
const empty = jest.mocked(isPhotoNoData).mockResolvedValue([]);

const product = { division: 'Tovrin', categoryName: 'Tivi', productName: 'T1' };
const ImageByList = { Tivi: [{ code: 'KE', name: 'Kệ', nameVN: 'Kệ', numberIMG: 2 }] };
const photos = [{ photoType: 'KE_Tivi', dataUpload: 1 }];

const places = (isConstraintPrice: number, more = {}) => checksWithPlaces({ isConstraintPrice, ...more });
const brands = checksOfBrands({ isPrice: true });
const own = checksOfOwnBrand({ isPrice: true });

test.each<[string, Checks<DisplayFacts>, Partial<EnteredRow>[], string | undefined]>([
  [
    'a place without a quantity',
    places(3),
    [{ displayArea: '{}' }],
    'Bạn chọn khu vực trưng bày nhưng chưa nhập số lượng. - Ngành hàng : Tivi - sản phẩm: T1',
  ],
  [
    'a quantity without a price',
    places(1),
    [{ quanity: 0 }],
    'Bạn nhập số lượng nhưng chưa nhập giá. - Ngành hàng : Tivi - sản phẩm: T1',
  ],
  ['a report without prices', places(4), [{ quanity: 0 }], undefined],
  [
    'a low price',
    places(4),
    [{ quanity: 1, price: 9999 }],
    'Vui lòng nhập giá đúng định dạng. Hãng: Tovrin     - Loại : Tivi     - sản phẩm: T1',
  ],
  [
    'photos of a category',
    places(4, { isConstraint: 1, image: 0, ImageByList }),
    [{ quanity: 1 }],
    'Tivi: Vui lòng chụp 2 tấm hình cho Kệ, ',
  ],
  ['photos that no number asks for', places(4, { isConstraint: 1, ImageByList }), [{ quanity: 1 }], undefined],
  [
    'photos of the report',
    places(4, { isConstraint: 1, image: 1 }),
    [{ quanity: 1 }],
    'Vui lòng chụp 1 tấm hình cho báo cáo.',
  ],
  [
    'the first product of all brands',
    brands,
    [{ quanity: 2 }, { price: 1 }],
    'Giá sản phẩm T1 ngành hàng Tivi hãng Tovrin chưa nhập',
  ],
  ['a price without a quantity', brands, [{ price: 12_000 }], 'Chưa nhập số lượng T1 ngành hàng Tivi hãng Tovrin'],
  ['what is right', brands, [{ quanity: 0 }], undefined],
  [
    'photos before all else',
    checksOfOwnBrand({ isConstraint: 1, ImageByList }),
    [{ price: 1 }],
    'Chưa chụp đầy đủ hình Kệ ngành hàng Tivi (1/2 tấm)',
  ],
  ['a display tag alone', own, [{ tagDisplayId: 1 }], 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống'],
  ['a tag of material alone', own, [{ tagPOPId: 1 }], undefined],
  ['an odd price', own, [{ quanity: 1, price: 12_500 }], 'Giá sản phẩm T1 ngành hàng Tivi sai định dạng'],
])('before a send: %s', async (_, checks, values, text) => {
  const rows = values.map((value) => ({ ...product, ...value }) as DisplayFacts['products'][number]);
  expect((await firstStop(checks, { rows, products: rows, photos, visit: {} }))?.text).toBe(text);
});

test('photos of a category without a value are refused', async () => {
  const categories = [
    { ...product, countPhoto: 0 },
    { ...product, categoryName: 'Loa', countPhoto: 1 },
  ];
  empty.mockResolvedValueOnce(categories);
  const rows = [{ ...product, quanity: 1, price: 10_000 }] as DisplayFacts['products'][number][];
  const stop = await firstStop(brands, { rows, products: rows, photos, visit: {} });
  expect(stop?.text).toBe('Chưa nhập dữ liệu ngành hàng Loa hãng Tovrin (Đã chụp hình nhưng chưa nhập dữ liệu)');
});
