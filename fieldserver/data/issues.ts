import type { IssueGroupOption } from '../../src/reports/issues/status/sheet/choices.ts';
import type { IssueInputField } from '../../src/reports/issues/status/sheet/entry.ts';
import type { ProductRow } from './products.ts';

const questions: Record<string, IssueInputField[]> = {
  'Hàng hư hỏng': [
    { code: 'PRODUCT', nameVN: 'Sản phẩm', typeInput: 'select', subInfo: 'Fault', subInfoName: 'tình trạng' },
    { code: 'PHONE', nameVN: 'Số điện thoại cửa hàng', typeInput: 'phone' },
    { code: 'PLACE', nameVN: 'Vị trí', typeInput: 'text' },
  ],
  'Trưng bày sai': [{ code: 'PRODUCT', nameVN: 'Sản phẩm', typeInput: 'select' }],
  'Thiếu vật dụng': [],
};

export const issueGroups: IssueGroupOption[] = Object.entries(questions).map(([ItemName, inputs], index) => ({
  GroupIssueId: index + 1,
  ItemName,
  FilterList: JSON.stringify(inputs),
}));

export const issueStates = [
  { IssueStatus: 1, ItemName: 'Chờ xử lý', ColorCode: '#b26a00', iconStatus: 'time', colorStatus: 'rejection' },
  { IssueStatus: 2, ItemName: 'Đang xử lý', ColorCode: '#1a73e8', iconStatus: 'construct', colorStatus: 'blue' },
  { IssueStatus: 3, ItemName: 'Đã xử lý', ColorCode: '#2e7d32', iconStatus: 'checkmark-done', colorStatus: 'green' },
];

export const issueConfig = (products: ProductRow[]) => ({
  groupIssue: JSON.stringify(issueGroups),
  statusIssue: JSON.stringify(issueStates),
  dataProduct: JSON.stringify(
    products
      .filter(({ type }) => type === products[0]?.type)
      .sort((one, other) => Number(one.categoryId) - Number(other.categoryId))
      .map(({ productId, productName, productCode, categoryName, categoryId }) => ({
        Id: productId,
        ProductName: productName,
        ProductCode: productCode,
        Category: categoryName,
        CategoryId: categoryId,
      })),
  ),
});

/** The notes of the issues that were reported before today. */
export const earlierNotes = [
  'Kệ trưng bày bị gãy chân',
  'Tivi mẫu không lên hình',
  'Thiếu bảng giá tại khu máy giặt',
  'Tủ lạnh mẫu bị trầy cửa',
  'Hàng của hãng khác nằm trên kệ',
];
