import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { DisplayedModel } from '@/storage/display/models';
import { PosmInGuid } from '@/storage/materials/products';
import { checksOf } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/materials/products');
jest.mocked(confirm).mockResolvedValue(true);
/** Only the first product has labels of its own. */
jest.mocked(PosmInGuid).mockImplementation(async (id) => (id === 1 ? [{ productId: id }] : []) as never);

const posmList = '[{"posmId":1,"posmValue":1}]';
const noLabels = '[{"posmId":1,"posmValue":0},{"posmId":2,"posmTarget":2}]';

test.each<[string, Partial<DisplayedModel>[], string | undefined]>([
  ['no number', [{}], 'Vui lòng làm báo cáo'],
  ['an odd price', [{ productId: 2, displayValue: 1, priceValue: 10_500 }], 'Vui lòng nhập giá đúng định dạng.'],
  ['a price alone', [{ priceValue: 9000 }], 'Bạn đã nhập Giá nhưng chưa nhập số lượng.'],
  ['labels on nothing', [{ displayValue: 0, posmList }], 'Bạn chưa nhập số lượng POSM.'],
  ['no label on nothing', [{ displayValue: 0, posmList: noLabels }], undefined],
  ['no labels', [{ productId: 1, displayValue: 1 }], 'Bạn chưa chọn loại nhãn POSM.'],
  [
    'a later model without labels',
    [
      { productId: 2, displayValue: 1 },
      { productId: 1, displayValue: 1 },
    ],
    undefined,
  ],
  ['a stock of 0', [{ quantityStock: 0 }], 'Bạn chưa nhập số lượng trưng bày.'],
])('before a send: %s', async (_, rows, text) => {
  const stop = await firstStop(checksOf({}), { rows: rows as DisplayedModel[], photos: [] });
  expect(stop?.text?.split(' Hãng')[0]).toBe(text);
});
