import { type Checks, firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { DisplayFacts, EnteredRow } from '../frame/checks';
import { checksByProduct, checksOf } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const inputs = ['quanity', 'quantityStock', 'quantitySuggest', 'price', 'fsmValue'].map((displayType, id) => ({
  id,
  name: '',
  displayType,
}));
const all = checksOf(inputs, {});
const two = checksOf(inputs.slice(0, 2), {});
const product = { division: 'Tovrin', categoryName: 'Tivi', productName: 'T1' };
const named = ' Hãng: Tovrin  - Loại : Tivi  - sản phẩm: T1';

const wrong = `Vui lòng nhập giá đúng định dạng.${named}`;
const noCount = `Bạn chưa nhập số lượng trưng bày.${named}`;
const noCountOfPrice = `Bạn đã nhập Giá nhưng chưa nhập số lượng.${named}`;

test.each<[string, Checks<DisplayFacts>, Partial<EnteredRow>[], string | undefined]>([
  ['nothing', all, [], 'Vui lòng làm báo cáo'],
  ['a place alone', all, [{ displayArea: '{}' }], 'Vui lòng làm báo cáo'],
  ['what is right', all, [{ quanity: 0, price: 12_000, fsmValue: 2000 }], undefined],
  ['a low price', all, [{ quanity: 1, price: 9000 }], wrong],
  ['an odd bonus', all, [{ quanity: 1, price: 12_000, fsmValue: 1500 }], wrong],
  [
    'a bonus without a price',
    all,
    [{ quantityStock: 1 }, { quanity: 1, fsmValue: 2000 }],
    `Bạn đã nhập Tiền thưởng nhưng chưa nhập Giá .${named}`,
  ],
  ['a wrong price without a quantity', all, [{ price: 5000 }], noCountOfPrice],
  ['a stock of 0', all, [{ quanity: 1 }, { quantityStock: 0 }], noCount],
  [
    'what a report does not ask for',
    two,
    [
      { quanity: 1, fsmValue: 1 },
      { quantitySuggest: 0, quanityDisplay: 1 },
    ],
    undefined,
  ],
  [
    'each product by all rules',
    checksByProduct({}),
    [{ quantityStock: 0 }, { price: 9000 }],
    'Chưa nhập số lượng T1 ngành hàng Tivi',
  ],
  ['an empty report', checksByProduct({ isDisplayBlank: '1' }), [], undefined],
])('before a send: %s', async (_, checks, values, text) => {
  const rows = values.map((value) => ({ ...product, ...value }) as EnteredRow);
  expect((await firstStop(checks, { rows, products: [], photos: [], visit: {} }))?.text).toBe(text);
});

test.each<[object, missing: number | undefined]>([
  [{ checkAllProduct: '1' }, 3],
  [{ checkAllProduct: 1, checkStock: '1' }, 2],
  [{}, undefined],
])('with %j the first product without its values is named', async (settings, missing) => {
  const rows = [
    { productId: 1, quanity: 1, quantityStock: 0 },
    { productId: 2, quanity: 1 },
    { productId: 99, quanity: 1 },
  ];
  const products = [1, 2, 3].map((productId) => ({ productId }));
  const facts = { rows, products, photos: [], visit: {} } as object as DisplayFacts;
  expect((await firstStop(checksOf(inputs, settings), facts))?.at?.row).toEqual(missing && { productId: missing });
});
