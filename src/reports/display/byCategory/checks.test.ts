import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { getDataHistoryDisplayByShop } from '@/storage/display/history';
import type { DisplayedProduct } from '@/storage/display/products';
import type { DisplayFacts } from '../frame/checks';
import { checksOf } from './checks';
import type { BrandSettings } from './settings';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/display/history');
jest.mocked(confirm).mockResolvedValue(true);
jest.mocked(getDataHistoryDisplayByShop).mockResolvedValue([]);

const product = { productName: 'T1', categoryName: 'Tivi', division: 'Jotha' };
const named = 'T1 - Tivi - Jotha';
const groups = { Tivi: [{ code: 'DISPLAY_Jotha', nameVN: 'Kệ', numberIMG: 1 }] };

test.each<[BrandSettings, Partial<DisplayedProduct>[], taken: number, text?: string]>([
  [{}, [{}], 0, 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống'],
  [{}, [{}, { quanity: 1, price: 9000 }], 0],
  [{ minPrice: '' }, [{ quanity: 1, price: 15_500 }], 0, `Giá sản phẩm ${named} sai định dạng`],
  [{ minPrice: 5000 }, [{ quanity: 1, price: 12_000 }], 0, `Giá sản phẩm ${named} sai định dạng`],
  [{}, [{ quanity: 1, fsmValue: 1000 }], 0, `Chưa nhập giá ${named}`],
  [{}, [{ quantityStock: 0 }], 0, `Chưa nhập số lượng ${named}`],
  [{ isConstraintPrice: 2 }, [{ quanity: 1 }], 0, `Đã nhập số lượng, chưa nhập giá. ${named}`],
  [{ isConstraintPrice: 3 }, [{ quanity: 1 }], 0],
  [{ isUseStock: 2 }, [{ quanity: 3 }], 0, `Đã nhập số lượng, chưa nhập tồn kho. ${named}`],
  [{ isUseStock: 2 }, [{ quanity: 0 }], 0],
  [{}, [{ price: 0 }], 0, `Giá sản phẩm ${named} sai định dạng`],
  [{ isConstraint: 1, image: 0, ImageByList: groups }, [{}], 0, 'Tivi: Vui lòng chụp 1 tấm hình cho Kệ, '],
  [{ isConstraint: 1, image: 0, ImageByList: groups }, [{ quanity: 1 }], 1],
  [{ isConstraint: 1, image: 2 }, [{ price: 2000 }], 1, `Chưa nhập số lượng ${named}`],
  [{ isConstraint: 1, image: 2 }, [{ quanity: 1 }], 1, 'Vui lòng chụp 2 tấm hình cho báo cáo.'],
])('with %j, the rows %j and %i photos are refused with: %s', async (settings, values, taken, ...[text]) => {
  const products = values.map((row, productId) => ({ ...product, productId, ...row }));
  const photos = Array.from({ length: taken }, () => ({ photoType: 'DISPLAY_Jotha_Tivi_1' }));
  const facts = { products, photos, rows: [], visit: {} } as object as DisplayFacts;
  expect((await firstStop(checksOf(settings), facts))?.text).toBe(text);
});
