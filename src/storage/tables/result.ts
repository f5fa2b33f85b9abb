import { assignedId, table } from './table';

// What the user enters in the stores, mostly with a column that says whether the row was sent, and some histories from
// the server.

/** The store visits, one for each store and day. */
export const workResults = table('workResults', {
  workId: assignedId,
  shopId: 'INTEGER',
  shopName: 'TEXT',
  shopCode: 'TEXT',
  address: 'TEXT',
  imageUrl: 'TEXT',
  workDate: 'INTEGER',
  workTime: 'INTEGER',
  workStatus: 'INTEGER',
  attendantCount: 'INTEGER',
  guiid: 'TEXT',
  fsmValue: 'DECIMAL',
  /** JSON: the store's rules at the visit. */
  shopConfig: 'NVARCHAR(4000)',
});

/** Every photo taken, with its file on the phone. */
export const photos = table('photos', {
  id: assignedId,
  shopId: 'INTEGER',
  shopCode: 'TEXT',
  /** A report, 1 attendance, -1 the store's overview photo, 0 evidence and identity papers. */
  reportId: 'INTEGER',
  photoDate: 'INTEGER',
  photoTime: 'INTEGER',
  photoFullTime: 'TEXT',
  photoType: 'TEXT',
  photoDesc: 'TEXT',
  photoPath: 'TEXT',
  latitude: 'REAL',
  longitude: 'REAL',
  accuracy: 'REAL',
  /** The guiId of the report row that the photo belongs to. */
  guid: 'TEXT',
  /** 1: the server has the record. */
  dataUpload: 'INTEGER',
  /** 1: the server has the file. */
  fileUpload: 'INTEGER',
  timeOT: 'REAL',
  noteOT: 'TEXT',
  workStatus: 'INTEGER',
  /** JSON: the positions measured at an attendance photo. */
  dataLocation: 'TEXT',
});

/** The sales of a visit; one of the product 'NOSELL' says that nothing was sold. */
export const sellOut = table('sellOut', {
  sellId: assignedId,
  workId: 'INTEGER',
  shopId: 'INTEGER',
  /** "YYYY-MM-DD", or YYYYMMDD on a 'NOSELL' row. */
  reportDate: 'ANY',
  productId: 'INTEGER',
  productCode: 'TEXT',
  productName: 'TEXT',
  serial: 'TEXT',
  IMEI2: 'VARCHAR(32)',
  quantity: 'INTEGER',
  /** Empty text when not entered. */
  price: 'ANY',
  sellType: 'INTEGER',
  sellComment: 'TEXT',
  customer: 'TEXT',
  address: 'TEXT',
  phone: 'TEXT',
  gender: 'TEXT',
  age: 'TEXT',
  color: 'TEXT',
  guiId: 'TEXT',
  competitorId: 'INTEGER',
  division: 'TEXT',
  category: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  subcategory: 'TEXT',
  segmentId: 'INTEGER',
  segment: 'TEXT',
  subsegment: 'TEXT',
  flag: 'INT',
  statusVerify: 'NVARCHAR(250)',
  itemClassify: 'NVARCHAR(250)',
  promotionType: 'NVARCHAR(500)',
  taxCode: 'NVARCHAR(500)',
  email: 'NVARCHAR(500)',
  paymentMethod: 'NVARCHAR(500)',
  custName: 'TEXT',
  custPhone: 'TEXT',
  custAddress: 'TEXT',
  upload: 'INTEGER',
});

/** What the other brands sold, by brand and category. */
export const trackingSellOut = table('trackingSellOut', {
  id: assignedId,
  shopId: 'INTEGER',
  workId: 'INTEGER',
  workDate: 'INTEGER',
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  quantity: 'INTEGER',
  amount: 'DECIMAL',
  upload: 'INTEGER',
});

/** The displayed products of a visit. */
export const display = table('display', {
  displayId: assignedId,
  workId: 'INTEGER',
  productId: 'INTEGER',
  division: 'TEXT',
  categoryId: 'INTEGER',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  quanity: 'INTEGER',
  quanityDisplay: 'INTEGER',
  quanitySuggest: 'INTEGER',
  quantitySuggest: 'INTEGER',
  quantityStock: 'INTEGER',
  price: 'DECIMAL',
  fsmValue: 'DECIMAL',
  mockupValue: 'INTEGER',
  quantityShelves: 'INTEGER',
  displayArea: 'NVARCHAR(500)',
  tagPOPId: 'INTEGER',
  tagDisplayId: 'INTEGER',
  displayType: 'TEXT',
  /** The category's name, by which its note and its number of shelves are found. */
  displayRef: 'TEXT',
  displayComment: 'TEXT',
  posmComment: 'NVARCHAR(500)',
  productComment: 'NVARCHAR(500)',
  upload: 'INTEGER',
});

/** The other brands' displays in a visit. */
export const displayCompetitor = table('displayCompetitor', {
  displayCompetitorId: assignedId,
  workId: 'INTEGER',
  workDate: 'INTEGER',
  /** Brand id. */
  divisionId: 'INTEGER',
  division: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  modelName: 'TEXT',
  quantity: 'INTEGER',
  priceValue: 'FLOAT',
  netValue: 'FLOAT',
  fsmValue: 'FLOAT',
  /** 1: a model that the user added. */
  isAddProduct: 'INTEGER',
  displayComment: 'TEXT',
  upload: 'INTEGER',
});

/** The answers to display programmes and display surveys. */
export const displayAudit = table('displayAudit', {
  id: assignedId,
  displayId: 'INTEGER',
  workId: 'INTEGER',
  itemId: 'INTEGER',
  itemName: 'TEXT',
  quanity: 'INTEGER',
  posmValue: 'NVARCHAR(250)',
  displayRef: 'TEXT',
  displaySubCat: 'TEXT',
  displayComment: 'TEXT',
  comment: 'TEXT',
  /** What was entered, unchanged. In a column for numbers, the serial "0123" would become 123. */
  kpi1: 'BLOB',
  kpi2: 'BLOB',
  kpi3: 'ANY',
  kpi4: 'ANY',
  kpi4Name: 'TEXT',
  kpi7: 'ANY',
  havePack: 'INTEGER',
  target: 'INTEGER',
  upload: 'INTEGER',
});

/** What is wrong with the displays of a store. */
export const surveyDisplayItem = table('surveyDisplayItem', {
  id: assignedId,
  shopId: 'INTEGER',
  workId: 'INTEGER',
  reportDate: 'INTEGER',
  issueDisplay: 'TEXT',
  displayItemName: 'TEXT',
  note: 'TEXT',
  guiId: 'TEXT',
  upload: 'INTEGER',
});

/** The products that a visit compares with the store's display targets. */
export const displayByShop = table('displayByShop', {
  id: assignedId,
  shopId: 'INTEGER',
  workId: 'INTEGER',
  reportDate: 'INTEGER',
  productId: 'INTEGER',
  displayValue: 'INTEGER',
  priceValue: 'DECIMAL',
  netValue: 'DECIMAL',
  fsmValue: 'DECIMAL',
  /** 1 the material is complete, 0 something is missing. */
  popValue: 'INTEGER',
  /** 1: a product outside the targets. */
  addMore: 'INTEGER',
  upload: 'INTEGER',
});

/** The out-of-stock lines of a visit. */
export const oos = table('oos', {
  oosId: assignedId,
  workId: 'INTEGER',
  productId: 'INTEGER',
  oos: 'INTEGER',
  oosFull: 'INTEGER',
  quantity: 'INTEGER',
  isUploaded: 'INTEGER',
});

/** The stock of a visit. */
export const stockout = table('stockout', {
  workId: 'INTEGER',
  productId: 'INTEGER',
  quanity: 'INTEGER',
  /** 1: the store sells the product; 0: it does not. */
  haveBusiness: 'INTEGER',
  division: 'TEXT',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  displayRef: 'TEXT',
  displayComment: 'TEXT',
  upload: 'INTEGER',
});

/** The material on the products of a store on a day. */
export const posmByShop = table('posmByShop', {
  id: assignedId,
  shopId: 'INTEGER',
  reportDate: 'INTEGER',
  productId: 'INTEGER',
  displayValue: 'INTEGER',
  /** JSON: a list of posmId, posmName and productId. */
  posmList: 'TEXT',
  posmNote: 'TEXT',
  quantityStock: 'INTEGER',
  priceValue: 'DECIMAL',
  /** 1: a product outside the targets. */
  addMore: 'INTEGER',
  upload: 'INTEGER',
});

/** The material installed in a store on a day. */
export const posmResult = table('posmResult', {
  shopId: 'INTEGER',
  reportDate: 'INTEGER',
  itemId: 'INTEGER',
  posmValue: 'INTEGER',
  posmNote: 'TEXT',
  upload: 'INTEGER',
});

/** The material installed in a visit from a warehouse's stock. */
export const installPOP = table('installPOP', {
  workId: 'INTEGER',
  shopId: 'INTEGER',
  wareHouseId: 'INTEGER',
  popId: 'INTEGER',
  popName: 'TEXT',
  groupName: 'TEXT',
  installQuantity: 'INTEGER',
  reasonId: 'INTEGER',
  reasonName: 'TEXT',
  upload: 'INTEGER',
});

/** The promotions seen in a visit. */
export const promotion = table('promotion', {
  Id: assignedId,
  workId: 'INTEGER',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  promotionId: 'INTEGER',
  titlePromotion: 'TEXT',
  content: 'TEXT',
  fromDate: 'INTEGER',
  toDate: 'INTEGER',
  guiId: 'TEXT',
  upload: 'INTEGER',
});

/** The promotion prices of a visit. */
export const promotionPrice = table('promotionPrice', {
  Id: assignedId,
  workId: 'INTEGER',
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  productId: 'INTEGER',
  retailPrice: 'DECIMAL',
  discountPrice: 'DECIMAL',
  /** 0 none, 1 lower price, 2 gift. */
  promotionType: 'INTEGER',
  giftName: 'TEXT',
  upload: 'INTEGER',
});

/** The market issues of a visit. */
export const market = table('market', {
  workId: 'INTEGER',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  optionId: 'INTEGER',
  optionName: 'TEXT',
  surveyDisplayId: 'INTEGER',
  surveyDisplayName: 'TEXT',
  trafficId: 'INTEGER',
  noteTraffic: 'TEXT',
  content: 'TEXT',
  /** 0 open, 1 handled. */
  status: 'INTEGER',
  guiId: 'TEXT',
  upload: 'INTEGER',
});

/** The prices of a visit. */
export const marketPriceResult = table('marketPriceResult', {
  id: assignedId,
  workId: 'INTEGER',
  productId: 'INTEGER',
  priceValue: 'DECIMAL',
  netValue: 'DECIMAL',
  fsmValue: 'DECIMAL',
  isUploaded: 'INTEGER',
});

/** The prices that the server last had of a store. */
export const historyMarketPrice = table('historyMarketPrice', {
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  productId: 'INTEGER',
  priceValue: 'DECIMAL',
  netValue: 'DECIMAL',
  fsmValue: 'DECIMAL',
});

/** The orders entered at a store. */
export const sellIn = table('sellIn', {
  id: assignedId,
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  orderNo: 'TEXT',
  dealerId: 'INTEGER',
  competitorId: 'INTEGER',
  categoryId: 'INTEGER',
  productId: 'INTEGER',
  /** The distributor's price. */
  priceNPP: 'INTEGER',
  priceValue: 'DECIMAL',
  quantityValue: 'INTEGER',
  notes: 'TEXT',
  isUploaded: 'INTEGER',
});

/** The answers to the tracking items of a visit. */
export const trackingDetailResult = table('trackingDetailResult', {
  workId: 'INTEGER',
  shopId: 'INTEGER',
  trackingId: 'INTEGER',
  /** The id in trackingDetail. */
  itemId: 'INTEGER',
  competitorId: 'INTEGER',
  categoryId: 'INTEGER',
  category_viVN: 'TEXT',
  subCatId: 'INTEGER',
  subCategory: 'TEXT',
  refId: 'INTEGER',
  refName: 'TEXT',
  display: 'INTEGER',
  price: 'DECIMAL',
  textValue: 'NVARCHAR(500)',
  note: 'TEXT',
  upload: 'INTEGER',
});

/** The last answers of a store to the tracking items, from the server. */
export const trackingDetailHistory = table('trackingDetailHistory', {
  shopId: 'INTEGER',
  itemId: 'INTEGER',
  display: 'INTEGER',
  price: 'DECIMAL',
});

/** The last display values of a store, from the server. */
export const historyDisplay = table('historyDisplay', {
  shopId: 'INTEGER',
  productId: 'INTEGER',
  hDisplay: 'INTEGER',
  hPrice: 'DECIMAL',
  hStock: 'INTEGER',
  hSuggest: 'INTEGER',
  hFsmValue: 'DECIMAL',
  hArea: 'NVARCHAR(500)',
  hMockup: 'INTEGER',
  hNoteProduct: 'NVARCHAR(500)',
  hNotePOP: 'NVARCHAR(500)',
  hTagPOPID: 'INTEGER',
  hNote: 'NVARCHAR(500)',
});

export const historyMarket = table('historyMarket', {
  shopId: 'INTEGER',
  workDate: 'INTEGER',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  surveyDisplayId: 'INTEGER',
  surveyDisplayName: 'TEXT',
  content: 'TEXT',
  status: 'INTEGER',
});

/** The store profile as filled in at a visit. */
export const shopProfileResult = table('shopProfileResult', {
  workId: 'INTEGER',
  shopProfileId: 'INTEGER',
  itemId: 'INTEGER',
  itemNameVN: 'TEXT',
  categoryId: 'INTEGER',
  categoryName: 'TEXT',
  categoryType: 'TEXT',
  dateValue: 'INTEGER',
  selectValue: 'INTEGER',
  yearValue: 'INTEGER',
  numberValue: 'INTEGER',
  decimalValue: 'INTEGER',
  textValue: 'INTEGER',
  functionInput: 'TEXT',
  dateVal: 'TEXT',
  selectVal: 'TEXT',
  yearVal: 'INTEGER',
  numberVal: 'INTEGER',
  decimalVal: 'TEXT',
  textVal: 'TEXT',
  note: 'TEXT',
  guiId: 'TEXT',
  upload: 'INTEGER',
});

/** Whether a brand has its own shelf and promoter in the store. */
export const ShelfPGResult = table('ShelfPGResult', {
  idItem: 'INTEGER',
  workId: 'INTEGER',
  trackingId: 'INTEGER',
  competitorId: 'INTEGER',
  competitorName: 'TEXT',
  categoryId: 'INTEGER',
  category_viVN: 'TEXT',
  shelfvalue: 'INTEGER',
  pgvalue: 'INTEGER',
  upload: 'INTEGER',
});

/** Entries of screens that have no table of their own. */
export const drafts = table('drafts', {
  name: 'TEXT',
  /** JSON: what the screen holds. */
  content: 'TEXT',
});

/** The reports whose form the server defines, one for each store, report and day. */
export const mobileRaw = table('mobileRaw', {
  id: assignedId,
  shopId: 'INTEGER',
  reportId: 'INTEGER',
  reportDate: 'INTEGER',
  jsonData: 'TEXT',
  jsonPhoto: 'TEXT',
  isUploaded: 'INTEGER',
});

/**
 * For each report of a store and day, whether entries still have to be sent, and whether the server has accepted it.
 * Photos have their own columns for that.
 */
export const reportState = table('reportState', {
  shopId: 'INTEGER',
  reportId: 'INTEGER',
  reportDate: 'INTEGER',
  /** 1: something was entered that still has to be sent. */
  changed: 'INTEGER',
  /** 1: entries were sent that the server may have, but the report was not accepted yet. */
  carried: 'INTEGER',
  /** 0: the server has accepted the report; 1: a manager wants it again, whatever was sent. */
  asked: 'INTEGER',
});

export const sellOutResult = table('sellOutResult', {
  id: assignedId,
  workId: 'INTEGER',
  shopId: 'INTEGER',
  reportDate: 'INTEGER',
  productId: 'INTEGER',
  quantity: 'INTEGER',
  price: 'DECIMAL',
  upload: 'INTEGER',
});

/** The user's choices in the menus. */
export const settingapp = table('settingapp', {
  id: 'INTEGER PRIMARY KEY',
  name: 'NVARCHAR(200)',
  nameVN: 'NVARCHAR(200)',
  status: 'INTEGER',
});
