import { brands, categoryList, type ProductRow } from './products.ts';
import { districts, province } from './stores.ts';
import { coachedEmployees, coaching } from './training.ts';

/** The reports whose rows or photo groups the server decides, by their menu id. */

/** A form with numbers, a choice and photos. */
const visitReport = [
  { Id: 2, ItemName: 'Số nhân viên có mặt', Code: 'STAFF', NumberValue: 1 },
  {
    Id: 1,
    ItemName: 'Số mẫu đang trưng bày',
    Code: 'DISPLAY',
    NumberValue: 2,
    ImageItem: 1,
    FilterList: JSON.stringify(['Tivi', 'Tủ lạnh', 'Máy giặt'].map((ItemName) => ({ ItemName, ItemValue: '' }))),
  },
  {
    Id: 3,
    ItemName: 'Lượng khách',
    Code: 'TRAFFIC',
    SelectValue: 1,
    FilterList: JSON.stringify(
      ['Vắng khách', 'Bình thường', 'Đông khách'].map((itemName, index) => ({ code: index + 1, itemName })),
    ),
  },
].map((row) => ({ ...row, ItemValue: '' }));

/** Returns rows for the products of some brands. The first brand is selected. */
const productRows = (products: ProductRow[], shown: typeof brands) =>
  products
    .filter(({ type }) => shown.some(({ id }) => id === type))
    .sort((one, other) => Number(one.subCatId) - Number(other.subCatId))
    .map((product) => ({
      ProductId: product.productId,
      ProductName: product.productName,
      ProductCode: product.productCode,
      CompetitorId: product.type,
      CompetitorName: product.division,
      CategoryId: product.categoryId,
      CategoryName: product.categoryName,
      SubCategoryName: product.subCategory,
      isChooseTag: product.type === shown[0]?.id ? 1 : 0,
    }));

const outOfStock = (products: ProductRow[]) =>
  productRows(products, brands.slice(0, 3)).map((row) => ({
    ...row,
    photoLimit: Number(row.ProductId) % 2,
    OOS: null,
  }));

/** One of these brands is Zeph, for which the application requires a reason if a product is not displayed. */
const sharedDisplay = (products: ProductRow[]) =>
  productRows(products, brands.slice(4, 7)).map((row, index) => ({
    ...row,
    isDisplay: 1,
    isPrice: Number(index % 2 === 0),
    isCheckArea: Number(index % 3 === 0),
    isPosition: 1,
    noteNoDisplay: 1,
  }));

/** Products that are counted on display, every second one also in stock. */
const displayOfStore = (products: ProductRow[]) =>
  productRows(
    products.filter(({ categoryId }) => Number(categoryId) < 3),
    brands.slice(0, 2),
  ).map(({ isChooseTag: _, ...row }, index) => ({
    ...row,
    ItemGroup: row.CompetitorName,
    GroupName: row.CategoryName,
    SubGroupName: row.SubCategoryName,
    isStock: Number(index % 2 === 0),
    DisplayUnit: 'Cái',
    Display: null,
    QuanityStock: null,
  }));

/** What promoters count all day, category by category. */
const soldToday = categoryList.slice(0, 3).flatMap(({ id, name }) =>
  ['Khách hỏi', 'Khách mua'].map((itemName, index) => ({
    id: id * 10 + index,
    g1: name,
    itemName,
    inputValue: null,
  })),
);

/** Additional values in the replies for reports that are saved only on the server, not on the phone. */
export const realtimeSettings: Record<number, object | undefined> = {
  234: { config: JSON.stringify({ isViewTab: 1, isUseTakePhoto: 1 }), typeAction: 'UPDATE' },
};

const warehouseTypes = ['Kho chính', 'Kho phụ', 'Kho bảo hành'].map((ItemName) => ({ ItemName }));

/** Two dealers with a warehouse in each district. */
const warehouses = () =>
  ['Vankora', 'Namisa'].flatMap((DealerName, dealer) =>
    districts.map(([DistrictName, , , [street]], index) => ({
      WareHouseId: dealer * 100 + index + 1,
      WareHouseName: `Kho ${DealerName} ${DistrictName}`,
      WareHouseCode: `KHO${dealer + 1}${String(index + 1).padStart(2, '0')}`,
      Address: `${index * 7 + 3} ${street}, ${DistrictName}`,
      DealerCode: `DL${dealer + 1}`,
      DealerName,
      ProvinceName: province,
      DistrictName,
      TownName: 'Phường 1',
      WareHouseType: warehouseTypes,
      WareType: null,
    })),
  );

const group = (code: string, nameVN: string, numberIMG: number) => ({ code, nameVN, numberIMG });

/** Two displays with two shelves in each category, of which one needs a photo. */
const checklist = (items: object[]) => () =>
  ['Trưng bày mùa hè', 'Khu trải nghiệm'].map((DisplayName, display) => ({
    DisplayId: display + 1,
    DisplayName,
    DataDetail: ['Tivi', 'Tủ lạnh'].flatMap((CategoryName, category) =>
      ['Kệ chính', 'Đầu kệ'].flatMap((name, shelf) => {
        const RefId = category * 2 + shelf + 1;
        const RefName = `${name} ${CategoryName.toLowerCase()}`;
        const ImageList = [group(`${display + 1}_${RefId}`, RefName, shelf)];
        return items.map((item, index) => ({ Id: index + 1, CategoryName, RefId, RefName, ImageList, ...item }));
      }),
    ),
  }));

const displayItems = [
  { ItemCode: 'SL', ItemName: 'Số mẫu đang trưng bày', InputType: 'N', Unit: 'Mẫu' },
  { ItemName: 'Nhận xét về vị trí', InputType: 'T' },
];
const materials = ['Standee', 'Wobbler', 'Bảng giá'].map((ItemName) => ({ ItemName }));

const reportRows: Record<number, (products: ProductRow[]) => object[]> = {
  128: sharedDisplay,
  202: () => visitReport,
  210: outOfStock,
  234: () => soldToday,
  260: warehouses,
  361: checklist(displayItems),
  362: checklist(materials),
  413: displayOfStore,
  [coaching]: coachedEmployees,
};

/** The empty rows of a report. */
export const rowsOf = (reportId: number, products: ProductRow[]) => reportRows[reportId]?.(products) ?? [];

/** The photo groups that a report asks for at every store. */
const photoRows = [
  { id: 1, name: 'Mặt tiền', code: 'FRONT', isRequired: 2, filterList: [group('SIGN', 'Bảng hiệu', 1)] },
  {
    id: 2,
    name: 'Khu trải nghiệm',
    descriptionName: 'Thấy rõ bảng giá',
    code: 'ZONE',
    isRequired: 2,
    filterList: [group('LEFT', 'Bên trái', 1), group('RIGHT', 'Bên phải', 1)],
  },
  { id: 3, name: 'Hình khác', code: 'MORE', isRequired: 3, filterList: [] },
];

export const photoConfig = {
  dataConfig: JSON.stringify({ isConstraint: 2, ImageByList: [group('ALL', 'Hình ảnh', 0)] }),
  dataView: JSON.stringify(photoRows.map((row) => ({ ...row, filterList: JSON.stringify(row.filterList) }))),
};

/** Attendance by QR code: the text that the code must hold. */
export const qrAttendance = {
  id: 1,
  typeAttendant: 'QUELLORA-VAO-CA',
  titleAttendant: 'Quét mã vào ca',
  color: '#2e7d32',
  notifySuccess: 'Đã ghi nhận giờ vào ca',
};
