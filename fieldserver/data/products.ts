import { type Edition, editionOf, editions } from '../../src/editions/config/editions.ts';
import type { products } from '../../src/storage/tables/master.ts';
import type { Row } from '../../src/storage/tables/table.ts';
import { inTurn, type Random } from './random.ts';

/** Columns without a value are left out. */
export type ProductRow = Partial<Row<typeof products>>;

const ownBrandId = editionOf(process.env.EXPO_PUBLIC_EDITION || 'demo').brandId;

/** The brands of all editions. The brand of the current build comes first. */
export const brands = [
  ...new Map(
    Object.values<Edition>(editions)
      .filter(({ brandId }) => brandId > 0)
      .reverse()
      .map(({ brandId, name }) => [brandId, { id: brandId, name }]),
  ).values(),
].sort((a, b) => Number(b.id === ownBrandId) - Number(a.id === ownBrandId) || a.id - b.id);

/** Categories with their kinds, sizes and prices in millions of VND. */
const categories: [name: string, code: string, kinds: string[], sizes: string[], from: number, to: number][] = [
  ['Tivi', 'TV', ['LED', 'QLED', 'OLED'], ['32 inch', '43 inch', '55 inch', '65 inch', '75 inch'], 4, 45],
  ['Tủ lạnh', 'TL', ['ngăn đá trên', 'ngăn đá dưới', 'nhiều cửa'], ['180 lít', '256 lít', '322 lít', '478 lít'], 5, 38],
  ['Máy giặt', 'MG', ['cửa trước', 'cửa trên', 'sấy'], ['8 kg', '9 kg', '10 kg', '12 kg'], 5, 24],
  ['Máy lạnh', 'ML', ['một chiều', 'hai chiều'], ['1 HP', '1.5 HP', '2 HP', '2.5 HP'], 7, 28],
  ['Loa', 'LO', ['thanh', 'di động', 'karaoke'], ['40 W', '120 W', '300 W'], 1, 18],
  ['Điện thoại', 'DT', ['phổ thông', 'cao cấp'], ['128 GB', '256 GB', '512 GB'], 3, 34],
  ['Máy lọc không khí', 'LK', ['HEPA', 'ion'], ['25 m²', '40 m²', '60 m²'], 3, 15],
  ['Lò vi sóng', 'VS', ['cơ', 'điện tử', 'có nướng'], ['20 lít', '25 lít', '30 lít'], 1, 9],
  ['Nồi cơm điện', 'NC', ['nắp gài', 'cao tần'], ['1 lít', '1.8 lít'], 1, 7],
  ['Máy hút bụi', 'HB', ['cầm tay', 'hộp', 'robot'], ['400 W', '1600 W', '2000 W'], 1, 16],
];

export const categoryList = categories.map(([name], index) => ({ id: index + 1, name }));

export function makeProducts(random: Random, count: number): ProductRow[] {
  const rows = Array.from({ length: count }, (_, index): ProductRow => {
    const brand = inTurn(brands, index);
    const categoryIndex = Math.floor(index / brands.length) % categories.length;
    const [category, code, kinds, sizes, from, to] = inTurn(categories, categoryIndex);
    const kind = random.between(0, kinds.length - 1);
    const size = random.between(0, sizes.length - 1);
    const step = ((to - from) * 10) / sizes.length;
    const price = Math.round(from * 10 + step * size + random.between(0, step)) * 100_000 - 10_000;
    const productCode = `${brand.name.slice(0, 2).toUpperCase()}${code}${String(index + 1).padStart(5, '0')}`;
    return {
      productId: index + 1,
      productCode,
      productName: `${category} ${inTurn(kinds, kind)} ${brand.name} ${inTurn(sizes, size)} ${productCode}`,
      unit: 'Cái',
      type: brand.id,
      division: brand.name,
      marketName: brand.name,
      categoryId: categoryIndex + 1,
      category,
      categoryName: category,
      catID: categoryIndex + 1,
      subCatId: (categoryIndex + 1) * 10 + kind,
      subCategory: `${category} ${inTurn(kinds, kind)}`,
      segmentId: (categoryIndex + 1) * 100 + size,
      segment: inTurn(sizes, size),
      productLine: `${code}${size + 1}`,
      price,
      orderBy: index + 1,
      report: index % 4 === 3 ? 0 : 1,
    };
  });
  return [...rows, pseudo(count + 1, 'OOS', 'Không có hàng hết'), pseudo(count + 2, 'NOSELL', 'Không bán được hàng')];
}

/** Stands for an empty report; no list of products shows it. */
const pseudo = (productId: number, productCode: string, productName: string): ProductRow => ({
  productId,
  productCode,
  productName,
  type: 0,
  categoryId: 123,
  price: 0,
  orderBy: productId,
  report: 0,
});
