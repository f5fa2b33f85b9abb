/*
 * Builds the tables of the master data: one set that is the same for everybody, and one that
 * repeats a fixed pattern of values for each store. Nothing is drawn at random here; the values
 * follow from list positions, so equal products and stores give equal rows. Rows refer to each
 * other by computed ids: the history of a store reuses the ids of the shared tracking rows and the
 * positions of the materials, so a change of numbering must reach both sides. Lists computed while
 * the module loads have to stand below the helpers they call.
 */
import { listRows } from './lists.ts';
import { brands, categoryList, type ProductRow } from './products.ts';
import { programmeItems } from './programmes.ts';
import type { StoreRow } from './stores.ts';

/**
 * Ids and `orderBy` both count from 1 in the order of the names, so inserting a name in the middle
 * renumbers all that follow. The result of `extra` is spread last and would replace either number
 * if it had a member of that name.
 */
const numbered = <Extra extends object>(names: string[], extra: (name: string, id: number) => Extra) =>
  names.map((name, index) => ({ id: index + 1, orderBy: index + 1, ...extra(name, index + 1) }));

/**
 * The position in this list is the identity of a material: the first gets id 1 and code VL1.
 * `posmGuid` spreads products over ids 1 to 8 with a literal 8, and `materialOn` takes the first
 * two, so a change of length or order must be carried over to both. The id also decides the group:
 * odd ids get group 2, even ids group 1.
 */
const materials = [
  'Dán cạnh máy',
  'Thẻ giá',
  'Kệ trưng bày',
  'Bảng treo',
  'Cờ rơi',
  'Đế xoay',
  'Tờ rơi',
  'Bục sản phẩm',
];

/**
 * The ids follow the order of the names, so Miền Nam is 1 and Đồng Nai is 3. Append new names at
 * the end to keep the existing ids.
 */
export const distributors = ['Miền Nam', 'Sài Gòn', 'Đồng Nai'].map((name, index) => ({
  dealerId: index + 1,
  dealerName: `Nhà phân phối ${name}`,
}));

/** The tables that are the same for everybody, by their member of the master data. */
export function sharedTables(products: ProductRow[]) {
  // Every brand is combined with every category, with the brand as the outer loop. The position in
  // this flat list becomes `orderBy`, which therefore runs on across brands: with six categories,
  // for example, the second brand would begin at 7.
  const pairs = brands.flatMap((brand) => categoryList.map((category) => ({ brand, category })));
  return {
    products,
    masterList: listRows,
    competitor: brands.map(({ id, name }) => ({ competitorId: id, competitorName: name, sortList: id })),
    dealer: distributors,
    trackingCompetitor: pairs.map(({ brand, category }, index) => ({
      competitorId: brand.id,
      competitorName: brand.name,
      categoryId: category.id,
      categoryName: category.name,
      orderBy: index + 1,
    })),
    trackingDetail: [...shelfShare(), ...questions, ...shelfCounts(), ...storeShare(), ...shelves()],
    posm: numbered(materials, (name, id) => ({
      itemCode: `VL${id}`,
      itemName: name,
      itemNameVN: name,
      groupId: (id % 2) + 1,
      groupName: id % 2 ? 'Vật liệu lớn' : 'Vật liệu nhỏ',
      note: id === 1 ? 'Cả hai cạnh của máy' : null,
    })),
    posmGuid: shownProducts(products).map(({ productId }, index) => ({ productId, posmId: (index % 8) + 1 })),
    shopProfiles: profileItems,
    shopFormat: numbered(['Siêu thị', 'Cửa hàng', 'Trung tâm'], (name, id) => ({ code: `F${id}`, name })),
    regions: numbered(['Miền Bắc', 'Miền Trung', 'Miền Nam'], (name, id) => ({ code: `R${id}`, name, parentId: 0 })),
    promotionList: numbered(['Tặng phiếu mua hàng', 'Giảm giá cuối tuần'], (name, id) => ({ code: `KM${id}`, name })),
    mobileKPIList: [],
  };
}

/** Tracking 1: how many products each brand shows in the four largest categories. */
const shelfShare = () =>
  brands.flatMap((brand) =>
    categoryList.slice(0, 4).map((category) => ({
      id: brand.id * 10 + category.id,
      trackingId: 1,
      trackingName: 'Thị phần trưng bày',
      competitorId: brand.id,
      competitorName: brand.name,
      categoryId: category.id,
      category: category.name,
      category_viVN: category.name,
      refName: 'Mẫu trưng bày',
      orderBy: brand.id,
    })),
  );

/** Questions that are answered with a number from a list. A report on all trackings lists them, too. */
const questionsOf = (trackingId: number, trackingName: string, questions: [refName: string, most: number][]) =>
  questions.map(([refName, most], index) => ({
    id: 1001 + trackingId * 10 + index,
    trackingId,
    trackingName,
    competitorId: 0,
    categoryId: 1,
    category: 'Chung',
    category_viVN: 'Chung',
    refId: index + 1,
    refName,
    itemValues: JSON.stringify(Array.from({ length: most }, (_, count) => ({ ItemName: String(count + 1) }))),
    orderBy: index + 1,
  }));

/**
 * This is computed while the module loads, so it must stay below `questionsOf`, which is a
 * constant and can't be called before its definition. The ids come from the tracking and the
 * position: 1021 and 1022 for tracking 2, 1051 and 1052 for tracking 5. More than ten questions in
 * one tracking would run into the ids of the next tracking number.
 */
const questions = [
  ...questionsOf(2, 'Khảo sát cửa hàng', [
    ['Số quầy kệ sạch sẽ', 3],
    ['Số bảng giá đúng', 3],
  ]),
  ...questionsOf(5, 'Hỗ trợ bán hàng', [
    ['Số nhân viên có mặt', 3],
    ['Điểm hài lòng', 5],
  ]),
];

/**
 * `shelfCounts` uses the position of an entry as the tens digit of the id and, plus one, as
 * `subCatId`. For a brand with id 1, "65 inch" is entry 1, name 1, which gives 2000 + 100 + 10 + 1
 * = 2111 with `subCatId` 2. The question in words is added to the entry at position 2, so
 * reordering the entries moves that question to another category. Keep at most ten names in an
 * entry, or ids overlap.
 */
const sizes = [
  { categoryId: 1, category: 'Tivi', subCategory: 'Tivi LED', names: ['Dưới 43 inch', 'Từ 43 inch', 'TOTAL'] },
  { categoryId: 1, category: 'Tivi', subCategory: 'Tivi OLED', names: ['55 inch', '65 inch'] },
  { categoryId: 2, category: 'Tủ lạnh', subCategory: 'Nhiều cửa', names: ['Dưới 400 lít', 'Từ 400 lít'] },
];

/** Tracking 3: counts of what other brands show, and a question in words. */
const shelfCounts = () =>
  brands.slice(0, 3).flatMap((brand) =>
    sizes.flatMap(({ names, ...kind }, subCatId) =>
      [...names, ...(subCatId === 2 ? ['Nhận xét'] : [])].map((refName, index) => ({
        id: 2000 + brand.id * 100 + subCatId * 10 + index,
        trackingId: 3,
        trackingName: 'Trưng bày đối thủ',
        competitorId: brand.id,
        competitorName: brand.name,
        ...kind,
        category_viVN: kind.category,
        subCatId: subCatId + 1,
        refName,
        numberValue: refName === 'Nhận xét' ? 0 : 1,
        textValue: refName === 'Nhận xét' ? 1 : 0,
        orderBy: index + 1,
      })),
    ),
  );

/** Tracking 4: what two brands have in the store, with its price. */
const storeShare = () =>
  brands.slice(0, 2).flatMap((brand) =>
    ['Dưới 43 inch', 'Từ 43 inch', 'TOTAL'].map((refName, index) => ({
      id: 2500 + brand.id * 10 + index,
      trackingId: 4,
      trackingName: 'Thị phần tại cửa hàng',
      competitorId: brand.id,
      competitorName: brand.name,
      categoryId: 1,
      category: 'Tivi',
      category_viVN: 'Tivi',
      subCatId: 1,
      refName,
      numberValue: 1,
      priceValue: 1,
      orderBy: index + 1,
    })),
  );

/** Tracking 34: whether a brand has a shelf and a promoter. */
const shelves = () =>
  brands.slice(0, 4).map(({ id, name }) => ({
    id: 3000 + id,
    trackingId: 34,
    trackingName: 'Quầy kệ và nhân viên',
    competitorId: id,
    competitorName: name,
    categoryId: 1,
    category: 'Chung',
    category_viVN: 'Chung',
    subCategory: 'Quầy kệ',
    orderBy: id,
  }));

/** What is asked about the furnishings of a store, type by type. */
const profileTypes: [category: string, type: string, items: { itemNameVN: string; [kind: `${string}Value`]: 1 }[]][] = [
  [
    'Trang thiết bị',
    'Kệ tivi',
    [
      { itemNameVN: 'Số kệ', numberValue: 1 },
      { itemNameVN: 'Ngày lắp', dateValue: 1 },
    ],
  ],
  [
    'Trang thiết bị',
    'Tủ kính',
    [
      { itemNameVN: 'Vendor', selectValue: 1 },
      { itemNameVN: 'Năm mua', yearValue: 1 },
    ],
  ],
  [
    'Mặt tiền',
    'Bảng hiệu',
    [
      { itemNameVN: 'Chiều dài (m)', decimalValue: 1 },
      { itemNameVN: 'Tình trạng', textValue: 1 },
    ],
  ],
];
/**
 * The set keeps the order of first appearance, so the two types under "Trang thiết bị" share
 * category 1 and "Mặt tiền" becomes 2.
 */
const profileCategories = [...new Set(profileTypes.map(([category]) => category))];
/**
 * Two passes are needed because the index of the inner `map` starts again for each type; only the
 * flattened list can give an `itemId` that is unique across types. "Chiều dài (m)", for example,
 * belongs to the third type and the second category and is the fifth item, so it gets
 * `shopProfileId` 3, `categoryId` 2 and `itemId` 5.
 */
const profileItems = profileTypes
  .flatMap(([categoryName, categoryType, items], index) =>
    items.map((item) => ({
      shopProfileId: index + 1,
      categoryId: profileCategories.indexOf(categoryName) + 1,
      categoryName,
      categoryType,
      ...item,
    })),
  )
  .map((item, index) => ({ itemId: index + 1, ...item }));

/** Each store displays two products of every brand. */
const shownProducts = (products: ProductRow[]) => products.slice(0, brands.length * 2);

/**
 * The ids repeat the numbering of the `posm` table, which works because these are the first two
 * materials. The targets fall with the position: 2 for the first material and 1 for the second.
 */
const materialOn = ({ productId }: ProductRow) =>
  JSON.stringify(
    materials.slice(0, 2).map((posmName, index) => ({ posmId: index + 1, posmName, productId, posmTarget: 2 - index })),
  );

/** The tables about an employee's stores. */
export function storeTables(products: ProductRow[], stores: StoreRow[]) {
  // Sixty stores have a history, however large the world is.
  const shown = stores
    .slice(0, 60)
    .flatMap(({ shopId }) => shownProducts(products).map((product, index) => ({ shopId, product, index })));
  // In `shown`, the index counts the products of one store and starts again at the next, so every
  // store gets the same pattern. The product at index 4 has display 2, stock 2 and `haveBusiness`
  // 0, since (4 + 1) % 5 is 0. `display` and `displayLast` use the same formula and should change
  // together. Without stores all five tables are empty.
  return {
    displayHistory: shown.map(({ shopId, product, index }) => ({
      shopId,
      productId: product.productId,
      display: (index % 3) + 1,
      quanityStock: (index % 7) + 1,
      rrp: product.price,
    })),
    stockHistory: shown.map(({ shopId, product, index }) => ({
      shopId,
      productId: product.productId,
      stock: (index + 5) % 7,
      haveBusiness: (index + 1) % 5 ? 1 : 0,
    })),
    displayTarget: shown.map(({ shopId, product, index }) => ({
      shopId,
      productId: product.productId,
      displayLast: (index % 3) + 1,
      defaultValue: 2,
      // The first product has no material yet.
      posmList: index ? materialOn(product) : null,
    })),
    trackingDetailHistory: stores
      .slice(0, 60)
      .flatMap(({ shopId }) => shelfShare().map(({ id }, index) => ({ shopId, itemId: id, display: index % 6 }))),
    auditDisplayItems: stores
      .slice(0, 60)
      .flatMap(({ shopId }) => [...programmeItems, ...surveyItems].map((item) => ({ shopId, ...item }))),
  };
}

/** The questions of two programmes, one for each kind of answer (`kpi1`). The options of a question are items, too. */
const surveyItems = [
  { displayId: 2, refName: 'Kệ mới', productName: 'Kệ đặt đúng vị trí', kpi1: 3, target: 1 },
  { displayId: 2, refName: 'Kệ mới', productName: 'Số mẫu trên kệ', kpi1: 2, target: 1 },
  { displayId: 2, refName: 'Kệ mới', productName: 'Ngày lắp kệ', kpi1: 5, target: 0 },
  { displayId: 2, refName: 'Kệ mới', productName: 'Vật liệu hiện có', kpi1: 4, target: 1 },
  ...['Đầy Đủ', 'Bảng giá', 'Tờ rơi'].map((productName) => ({
    displayId: 2,
    refName: 'PRODUCT',
    productName,
    kpi1: -1,
    target: 1,
  })),
  { displayId: 3, refName: 'Nhận xét', productName: 'Ý kiến của cửa hàng', kpi1: 0, target: 1 },
  { displayId: 3, refName: 'Nhận xét', productName: 'Đề xuất', kpi1: 1, target: 1 },
].map((item, index) => ({
  id: index + 5,
  refId: index + 5,
  displayNameVN: item.displayId === 2 ? 'Quầy kệ mới' : 'Ý kiến cửa hàng',
  groupId: item.displayId,
  groupName: item.displayId === 2 ? 'Quầy kệ' : 'Nhận xét',
  ...item,
}));

/** Returns the last display of the stores' products, which the report of the next visit shows. */
export const displayOf = (products: ProductRow[], stores: StoreRow[]) =>
  storeTables(products, stores).displayHistory.map((row) => ({
    shopId: row.shopId,
    productId: row.productId,
    hDisplay: row.display,
    hPrice: row.rrp,
    hStock: row.quanityStock,
  }));
