/**
 * Rows as the server sends them for its largest table. The function uses nothing from outside, because browser flows
 * run it in the page.
 */
export function productRows(count: number) {
  return Array.from({ length: count }, (_, row) => ({
    productId: row,
    productCode: `SP-${row}`,
    productName: `Tủ lạnh Inverter ${200 + (row % 400)} lít model ${row}`,
    unit: 'Cái',
    type: row % 12,
    division: `Hãng ${row % 12}`,
    marketName: `Hãng ${row % 12}`,
    categoryId: row % 20,
    category: `REF${row % 20}`,
    categoryName: `Ngành hàng ${row % 20}`,
    subCatId: row % 90,
    subCategory: `Nhóm hàng ${row % 90}`,
    segmentId: row % 7,
    segment: `Phân khúc ${row % 7}`,
    price: 1_990_000 + row * 10_000,
    errorPrice: row / 7,
    orderBy: row,
    report: row % 2,
    details: null,
  }));
}
