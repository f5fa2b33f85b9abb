import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { checksOf, type ModelFacts, type ModelRules } from './checks';
import { ferrox, myr, usual } from './editions';
import type { Model } from './useModels';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const product = { division: 'Jotha', categoryName: 'Tivi', productName: 'T1' };
const named = ' Hãng: Jotha  - Loại : Tivi  - sản phẩm: T1';
const wrong = `Vui lòng nhập giá đúng định dạng.${named}`;
const noPrice = `Bạn đã nhập Niêm yết nhưng chưa nhập Giá .${named}`;
const noPriceOfBonus = `Bạn đã nhập Tiền thưởng nhưng chưa nhập Giá .${named}`;
const noQuantity = `Bạn đã nhập Giá nhưng chưa nhập số lượng.${named}`;

test.each<[string, ModelRules, Partial<Model>[], string | undefined]>([
  ['nothing', usual, [], 'Vui lòng làm báo cáo'],
  ['models without a value', usual, [{ isAddProduct: 0 }], 'Vui lòng làm báo cáo'],
  ['an odd price', usual, [{ quantity: 3, netValue: 1500 }], wrong],
  ['a price of 0', usual, [{ quantity: 2, priceValue: 0 }], wrong],
  ['a list price alone', usual, [{ priceValue: 5000 }], noPrice],
  ['a bonus before a list price', usual, [{ priceValue: 5000 }, { quantity: 1, fsmValue: 2000 }], noPriceOfBonus],
  ['a price of 0 without a quantity', usual, [{ netValue: 0, priceValue: 5000 }], noQuantity],
  [
    'an added model that is not there',
    usual,
    [{ quantity: 0, isAddProduct: 1 }],
    `Số lượng sản phẩm đã thêm phải lớn hơn 0.${named}`,
  ],
  ['a model that is not there', usual, [{ quantity: 0, isAddProduct: 0 }], undefined],
  ['low prices', usual, [{ quantity: 1, netValue: 5000, priceValue: 9000 }], undefined],
  ['a low price', ferrox, [{ quantity: 3, netValue: 5000, priceValue: 12_000 }], wrong],
  [
    'an added model that is not there, in other words',
    ferrox,
    [{ isAddProduct: 1 }],
    `Số lượng sản đã phẩm thêm phải lớn hơn 0.${named}`,
  ],
  ['a low price, where it may be', myr, [{ quantity: 3, netValue: 5000, priceValue: 12_000 }], undefined],
  ['a low list price', myr, [{ quantity: 3, netValue: 5000, priceValue: 9000 }], wrong],
  ['a bonus, and an added model, untested', myr, [{ quantity: 0, fsmValue: 2000, isAddProduct: 1 }], undefined],
])('before a send: %s', async (_, rules, values, text) => {
  const rows = values.map((value) => ({ ...product, ...value }) as Model);
  const facts: ModelFacts = { rows, data: [], photos: [] };
  expect((await firstStop(checksOf(rules, {}), facts))?.text).toBe(text);
});
