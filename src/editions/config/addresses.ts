/**
 * Endpoints that an edition can replace by addresses of its own. The paths are added to the field server's base
 * address.
 */
const paths = {
  // Session
  URLLogin: 'users/login',
  URLLogout: 'users/logout',
  URL_CHANGEPASS: 'users/changepass',
  URL_EMPLOYEEINFO: 'employee/info',
  // Downloads
  URL_DOWNLOAD: 'download/masterdata',
  URL_DOWNLOAD_HISTORY_DISPLAY: 'download/historydisplay',
  URL_DOWNLOAD_HISTORY_MARKET: 'download/historymarket',
  URL_DOWNLOAD_PRODUCT: 'download/products',
  URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR: 'download/historydisplaycompetitor',
  URL_DOWNLOAD_MESSENGER: 'download/messenger',
  URL_DOWNLOAD_MENULIST: 'download/menulist',
  URL_REGIONS: 'download/regions',
  // Attendance and photos
  URL_GET_ATTENDANT: 'attendants/list',
  URL_UPLOAD_ATTENDANT: 'attendants/upload',
  URL_SAVE_NOTE_ATTENDANT: 'attendants/note',
  URL_UPLOAD_OT_TIME: 'attendants/overtime',
  URL_UPLOAD_PHOTOS: 'upload/photos',
  URL_UPLOAD_PHOTODATA: 'upload/photodata',
  URL_UPLOAD_EVIDENT: 'upload/evident',
  // Sell-out
  URL_CHECK_IMEI: 'sellouts/checkimei',
  URL_CHECK_IMEI2: 'sellouts/checkimei2',
  URL_POST_SELLOUTUPLOAD: 'sellouts/uploadvisit',
  URL_POST_SELLOUTUPLOAD_DB: 'sellouts/uploadbydate',
  URL_SELLOUT_DUPLICATE: 'sellouts/duplicate',
  URL_SELLOUT_DUPLICATE_CONFIRM: 'sellouts/duplicateconfirm',
  URL_SELLOUT_EVIDENT: 'sellouts/evident',
  URL_SELLOUT_UPDATE_PHONE: 'sellouts/updatephone',
  // Report uploads
  URL_UPLOAD_DISPLAY: 'display/upload',
  URL_UPLOAD_AUDIT_DISPLAY: 'display/uploadaudit',
  URL_UPLOAD_OOS: 'oos/upload',
  URL_UPLOAD_STOCK: 'stock/upload',
  URL_POST_SURVEY_UPLOAD: 'upload/survey',
  URL_GET_CTSS_HISTORY: 'history/survey',
  URL_GET_REQUEST_ITEMS: 'download/requestitems',
  URL_POST_PROMOTIONUPLOAD: 'pricereport/uploadpromotion',
  URL_POST_MARKET_UPLOAD: 'pricereport/uploadmarket',
  URL_POST_TRACKING_DISPLAY: 'display/uploadtracking',
  // POP materials
  URL_DOWNLOAD_MENUPOP: 'pop/manager',
  URL_DOWNLOAD_TOTALPOP: 'pop/total',
  URL_DOWNLOAD_WARNINGPOP: 'pop/warning',
  URL_UPLOADPOP: 'pop/upload',
  URL_UPDATE_ORDER: 'pop/updateorder',
  URL_UPDATE_WAREHOUSE: 'pop/updatewarehouse',
  URL_CONFIRM_ORDERS: 'pop/confirmorders',
  URL_INSERT_POPSHOP: 'pop/insertshop',
  URL_ORDERSPOP: 'pop/orders',
  URL_INSTALL_POP: 'pop/install',
  // Plans and schedules
  URL_GET_LISTWEEK: 'workingplan/weeks',
  URL_GET_SHIFTTYPE: 'workingplan/shifttypes',
  URL_REGISTERPLAN_LISTWEEK: 'workingplan/registerweeks',
  URL_REGISTERPLAN_GETLIST: 'workingplan/registerlist',
  URL_REGISTERPLAN_COPY: 'workingplan/registercopy',
  URL_REGISTERPLAN_SAVE: 'workingplan/registersave',
  URL_WORKINGPLAN_GETLIST: 'workingplan/list',
  URL_WORKINGPLAN_CHANGE: 'workingplan/change',
  URL_WORKINGPLAN_CHANGESHIFT: 'workingplan/changeshift',
  URL_WORKINGPLAN_UPLOAD_IMAGE: 'workingplan/uploadimage',
  URL_WORKINGPLAN_BYDATE: 'workingplan/bydate',
  URL_WORKING_SCHEDULE: 'workingschedule/list',
  URL_UPLOAD_WORKING_SCHEDULE: 'workingschedule/upload',
  // Web forms: an address prefix, completed with the access key and the user's record
  URL_FIELD_COACHING: 'public/coaching?key=',
} as const;

export type AddressName = keyof typeof paths;

export function serverAddresses(server: string, own: Partial<Record<AddressName, string>> = {}) {
  const all = Object.entries(paths).map(([name, path]) => [name, own[name as AddressName] ?? server + path]);
  return Object.fromEntries(all) as Record<AddressName, string>;
}
