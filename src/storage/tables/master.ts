import { table } from './table';

// Data that the server defines and that downloads replace. The columns are named like the members of the server's rows.

/** The stores of the day. shopCode '1' and 'Z' are no stores: they hold the start and the end of the working day. */
export const storeList = table('storeList', {
  shopId: 'INTEGER',
  shopCode: 'TEXT',
  shopName: 'TEXT',
  address: 'TEXT',
  imageUrl: 'TEXT',
  latitude: 'REAL',
  longitude: 'REAL',
  auditDate: 'INTEGER',
  orderBy: 'INTEGER',
  /** On the two rows of the working day: the time as YYYYMMDDHHmmss, 0 until there is one. */
  timeIn: 'ANY',
  timeOut: 'ANY',
  note: 'TEXT',
  /** JSON: the store's attendance, distance, note, lock and online rules. */
  config: 'TEXT',
  /** JSON: the camera rules. */
  cameraConfig: 'NVARCHAR(4000)',
  shopFormat: 'NVARCHAR(4000)',
  levelName: 'NVARCHAR(4000)',
  dealerName: 'NVARCHAR(4000)',
  dealerId: 'INTEGER',
  province: 'TEXT',
  district: 'TEXT',
  town: 'TEXT',
  region: 'TEXT',
  area: 'TEXT',
  phone: 'TEXT',
  email: 'TEXT',
  contactName: 'TEXT',
  storeSize: 'REAL',
  /** 1: a store outside the employee's route. */
  isAnotherRoute: 'INTEGER',
  colorMarker: 'TEXT',
});

/** productCode 'OOS' and 'NOSELL' are no products: they stand for an empty out-of-stock report and a visit without a sale. */
export const products = table('products', {
  productId: 'INTEGER',
  productCode: 'TEXT',
  productName: 'TEXT',
  unit: 'TEXT',
  /** Brand id. */
  type: 'INTEGER',
  /** Brand name. */
  division: 'TEXT',
  marketName: 'TEXT',
  categoryId: 'INTEGER',
  category: 'TEXT',
  categoryName: 'TEXT',
  catID: 'INTEGER',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  segmentId: 'INTEGER',
  segment: 'TEXT',
  subSegmentId: 'INTEGER',
  subSegment: 'TEXT',
  productLine: 'TEXT',
  errorPrice: 'DECIMAL',
  price: 'DECIMAL',
  orderBy: 'INTEGER',
  /** 1: listed in the stock, price and promotion reports. */
  report: 'INTEGER',
  isCheck: 'INTEGER',
  details: 'TEXT',
});

/** The configurable lists: one list is the rows of one ListCode. */
export const masterList = table('masterList', {
  ListCode: 'TEXT',
  Code: 'TEXT',
  Id: 'INTEGER',
  Name: 'TEXT',
  Ref_Id: 'INTEGER',
  Ref_Code: 'TEXT',
  ref_Name: 'TEXT',
  refId: 'INTEGER',
  refName: 'TEXT',
  groupId: 'INTEGER',
  groupName: 'TEXT',
  IsLock: 'INTEGER',
  isColor: 'TEXT',
  NumberValue: 'REAL',
  OrderBy: 'INTEGER',
  isRequired: 'INTEGER',
  textValue: 'INTEGER',
  decimalValue: 'INTEGER',
  selectValue: 'INTEGER',
  filterList: 'NVARCHAR(512)',
});

export const mobileKPIList = table('mobileKPIList', {
  KPIId: 'INTEGER',
  Function: 'TEXT',
  ListCode: 'TEXT',
  Name: 'TEXT',
  isLock: 'INTEGER',
  OrderBy: 'INTEGER',
  RefId: 'INTEGER',
  RefName: 'TEXT',
  refCode: 'TEXT',
});

/** The menu items; their id is the report id. */
export const menulist = table('menulist', {
  id: 'INTEGER',
  menuNameVN: 'TEXT',
  menuName: 'TEXT',
  /** The route that the item opens. */
  pageName: 'TEXT',
  tableName: 'TEXT',
  /** JSON of the report's settings, or a web address. */
  reportItem: 'TEXT',
  iconName: 'TEXT',
  iconType: 'TEXT',
  /** 0 home menu, 1 report menu of a store, 2 overtime list. */
  byShop: 'INTEGER',
  SortList: 'INTEGER',
});

/** One row for each store and report to do. */
export const taskList = table('taskList', {
  shopId: 'INTEGER',
  reportId: 'INTEGER',
  reportDate: 'INTEGER',
  /** 0 open, 1 done, 2 shown as a warning. */
  taskDone: 'INTEGER',
  taskAlter: 'TEXT',
  /**
   * 1: a report of a store needs a check-in first; an item of the home menu has to be done before any check-in or
   * check-out.
   */
  fistTask: 'INTEGER',
});

/** The brands. */
export const competitor = table('competitor', {
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  sortList: 'INTEGER',
  refId: 'VARCHAR(256)',
});

/** The distributors. */
export const dealer = table('dealer', {
  dealerId: 'INTEGER',
  dealerName: 'TEXT',
});

/** The brand and category pairs to track. */
export const trackingCompetitor = table('trackingCompetitor', {
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  orderBy: 'INTEGER',
});

/** The items of the configured trackings. */
export const trackingDetail = table('trackingDetail', {
  id: 'INTEGER',
  trackingId: 'INTEGER',
  trackingName: 'TEXT',
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  categoryId: 'INTEGER',
  category: 'TEXT',
  category_viVN: 'TEXT',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  segment: 'TEXT',
  refId: 'INTEGER',
  refName: 'TEXT',
  orderBy: 'INTEGER',
  trackingMenu: 'NVARCHAR(500)',
  /** JSON: the answer choices, each with ItemName. */
  itemValues: 'NVARCHAR(500)',
  /** 1: the item takes free text. */
  textValue: 'INTEGER',
  numberValue: 'INTEGER',
  priceValue: 'INTEGER',
});

/** The last display values of a store and product. */
export const displayHistory = table('displayHistory', {
  shopId: 'INTEGER',
  productId: 'INTEGER',
  quanityStock: 'INTEGER',
  rrp: 'DECIMAL',
  display: 'INTEGER',
  quanitySuggest: 'INTEGER',
  noteProduct: 'NVARCHAR(500)',
  notePOP: 'NVARCHAR(500)',
  tagPOPID: 'INTEGER',
});

/** The last stock of a store and product. */
export const stockHistory = table('stockHistory', {
  shopId: 'INTEGER',
  productId: 'INTEGER',
  stock: 'INTEGER',
  /** 1: the store sells the product; 0: it does not. */
  haveBusiness: 'INTEGER',
});

export const oosHistory = table('oosHistory', {
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  productId: 'INTEGER',
  oos: 'INTEGER',
  quantity: 'INTEGER',
});

/** The kinds of material at the point of sale. */
export const posm = table('posm', {
  id: 'INTEGER',
  itemCode: 'TEXT',
  itemName: 'TEXT',
  itemNameVN: 'TEXT',
  groupId: 'INTEGER',
  groupName: 'TEXT',
  note: 'TEXT',
});

/** The kinds of material that belong on a product. */
export const posmGuid = table('posmGuid', {
  productId: 'INTEGER',
  posmId: 'INTEGER',
});

/** The display targets of a store and product. */
export const displayTarget = table('displayTarget', {
  shopId: 'INTEGER',
  productId: 'INTEGER',
  displayLast: 'INTEGER',
  /** JSON: the material on the product. */
  posmList: 'TEXT',
  defaultValue: 'INTEGER',
});

/** The items of the store profile. */
export const shopProfile = table('shopProfile', {
  shopProfileId: 'INTEGER',
  itemId: 'INTEGER',
  itemNameVN: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  categoryType: 'TEXT',
  /** From here to `textValue`, the column for the item's kind of answer is 1. */
  dateValue: 'INTEGER',
  selectValue: 'INTEGER',
  yearValue: 'INTEGER',
  numberValue: 'INTEGER',
  decimalValue: 'INTEGER',
  textValue: 'INTEGER',
  functionInput: 'TEXT',
});

/** The display programmes of the stores, with their items. */
export const auditDisplayItems = table('auditDisplayItem', {
  id: 'INTEGER',
  displayId: 'INTEGER',
  displayNameVN: 'TEXT',
  fieldSetting: 'TEXT',
  visit: 'INTEGER',
  isPhotos: 'INTEGER',
  shopId: 'INTEGER',
  itemName: 'TEXT',
  refId: 'INTEGER',
  refName: 'TEXT',
  code: 'TEXT',
  displayItemId: 'INTEGER',
  productId: 'INTEGER',
  productName: 'NVARCHAR(250)',
  groupId: 'INTEGER',
  groupName: 'NVARCHAR(250)',
  kpi1: 'ANY',
  kpi2: 'ANY',
  kpi3: 'ANY',
  kpi4: 'ANY',
  kpi5: 'ANY',
  kpi7: 'ANY',
  kpi1Holder: 'TEXT',
  kpi2Holder: 'TEXT',
  /** 1: a required question. */
  target: 'INTEGER',
});

export const shopFormat = table('shopFormat', {
  id: 'INTEGER',
  code: 'TEXT',
  name: 'TEXT',
  orderBy: 'INTEGER',
});

export const regions = table('regions', {
  id: 'INTEGER',
  code: 'TEXT',
  name: 'TEXT',
  parentId: 'INTEGER',
  orderBy: 'INTEGER',
});

export const promotionList = table('promotionList', {
  id: 'INTEGER',
  code: 'TEXT',
  name: 'TEXT',
  fromDate: 'INTEGER',
  toDate: 'INTEGER',
  orderBy: 'INTEGER',
});

/** The messages that the server sent to the employee. */
export const messenger = table('messenger', {
  id: 'INTEGER',
  title: 'TEXT',
  body: 'TEXT',
  createdDate: 'TEXT',
  /** 1: read. */
  seen: 'INTEGER',
  /** 'InApp', 'Payslip' or the kind of a report. */
  typeReport: 'TEXT',
  /** A web address, a picture address or a route. */
  hyperLinks: 'TEXT',
});

/** The capacity of a store on a day. */
export const capacity = table('capacity', {
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  capacityValue: 'INTEGER',
  note: 'TEXT',
  isUploaded: 'INTEGER',
});
