/** The notes asked around attendance. */
export const ATTENDANT = {
  /** A late check-in, an early check-out or a short visit. */
  NOTE: 'NOTE',
  /** A reason from a list. */
  SELECT: 'SELECT',
  /** Overtime hours with their reason. */
  OT: 'OT',
  /** A voluntary note before a check-in. */
  SHOPNOTE: 'SHOPNOTE',
  /** Why reports are left undone at the check-out. */
  NOTEREPORT: 'NOTEREPORT',
  /** Why the visit did not succeed. */
  KTC: 'KTC',
  /** The state of the store at the check-out. */
  NOTEKPI: 'NOTEKPI',
} as const;

export const CHECK_IN = 0;
export const CHECK_OUT = 1;

/** The fields that the server may put into the sell-out form. */
export const typemodal = {
  SHOP_MODAL: 'SHOP_MODAL',
  PRODUCT_MODAL: 'PRODUCT_MODAL',
  COMPETITOR_MODAL: 'COMPETITOR_MODAL',
  CATEGORY_MODAL: 'CATEGORY_MODAL',
  SUB_CATEGORY_MODAL: 'SUB_CATEGORY_MODAL',
  SEGMENT_MODAL: 'SEGMENT_MODAL',
  SUB_SEGMENT_MODAL: 'SUB_SEGMENT_MODAL',
  COLOR_MODAL: 'COLOR_MODAL',
  GENDER_MODAL: 'GENDER_MODAL',
  AGE_MODAL: 'AGE_MODAL',
  QUANTITY: 'QUANTITY',
  PRICE: 'PRICE',
  CUSTOMER: 'CUSTOMER',
  PHONE: 'PHONE',
  CUSTOMER_ADDRESS: 'CUSTOMER_ADDRESS',
  SCAN_IMEI: 'SCAN_IMEI',
  NOTE: 'NOTE',
} as const;
