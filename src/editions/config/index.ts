import { serverAddresses } from './addresses';
import { type ByEdition, type EditionFlag, editionOf, editions, flagOf } from './editions';
import { icons } from './icons';

// The bundler writes the build's settings in place of `process.env.EXPO_PUBLIC_…`, so each is named in full.
export const edition = editionOf(process.env.EXPO_PUBLIC_EDITION || 'demo');

export const AppNameBuild = edition.code;
export const APPNAME = edition.name;
export const BUNDLE_ANDROID = `vn.quellora.${edition.code}`;
/** The edition's distribution site. */
export const AppStoreURL = edition.store;

/** Base address of the field server, with the closing "/". */
export const URLDEFAULT = process.env.EXPO_PUBLIC_SERVER || edition.server;

/** Who makes the application and runs the field service. */
export const company = {
  shortName: 'Corvane',
  legalName: 'Công ty TNHH Corvane',
  street: 'Quận 1, Thành phố Hồ Chí Minh, Việt Nam',
  /** White, to be tinted. */
  logo: require('./company.png') as number,
  /** Pages on these domains are told who the user is. The main one holds the training pages, too. */
  mainDomain: 'quellora.example',
  secondDomain: 'fieldservice.example',
};

export const DEFAULT_COLOR = edition.color;
export const CONTENT_COLOR = edition.contentColor ?? '#ffffff';
export const DEFAULT_LIGHT_COLOR = edition.lightColor;
/** The icon beside the edition's messages. */
export const ICON_NOTIFY = icons[flagOf(AppNameBuild)]();

export const _competitorId = edition.brandId;
export const _competitorName = edition.brandName;

/** A key of the key-value store and a photo type that several features share. */
export const MENU_KPI = 'MENU_KPI';
export const EMPLOYEE_TYPE_PHOTO = 'EMPLOYEE';

/** Login id of the training site; comes with the build, never from the source. */
export const TRAINEEKEY = process.env.EXPO_PUBLIC_TRAINEE_KEY ?? '';
export const email_suppport = process.env.EXPO_PUBLIC_SUPPORT_MAIL || 'it.support@quellora.example';

export const All_Select = '-- Tất cả --';
export const WARNING_CONNECT_SERVER = 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát';

const code = <Flag extends EditionFlag>(flag: Flag): (typeof editions)[Flag]['code'] => editions[flag].code;
export const tovrinApp = code('tovrinApp');
export const demoApp = code('demoApp');
export const jothaApp = code('jothaApp');
export const dravoApp = code('dravoApp');
export const volnaApp = code('volnaApp');
export const zephApp = code('zephApp');
export const dunmaroApp = code('dunmaroApp');
export const wexlaApp = code('wexlaApp');
export const brannocApp = code('brannocApp');
export const lumoraApp = code('lumoraApp');
export const ravenelApp = code('ravenelApp');
export const sorvelApp = code('sorvelApp');
export const glnApp = code('glnApp');
export const ferroxApp = code('ferroxApp');
export const nolwenApp = code('nolwenApp');
export const velmarApp = code('velmarApp');
export const quiraApp = code('quiraApp');
export const ardwenApp = code('ardwenApp');
export const bellunApp = code('bellunApp');
export const halbrinApp = code('halbrinApp');
export const myrroApp = code('myrroApp');
export const officeApp = code('officeApp');
export const jorvekApp = code('jorvekApp');
export const plxApp = code('plxApp');
export const kemblyApp = code('kemblyApp');
export const wendalApp = code('wendalApp');
export const zofraApp = code('zofraApp');
export const pemrickApp = code('pemrickApp');

/** Returns the value that `own` has for the build's edition, or else `common`. */
export const ofEdition = <Value>(own: ByEdition<Value>, common: Value): Value =>
  own[AppNameBuild as keyof ByEdition<Value>] ?? common;

export const {
  URLLogin,
  URLLogout,
  URL_CHANGEPASS,
  URL_EMPLOYEEINFO,
  URL_DOWNLOAD,
  URL_DOWNLOAD_HISTORY_DISPLAY,
  URL_DOWNLOAD_HISTORY_MARKET,
  URL_DOWNLOAD_PRODUCT,
  URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR,
  URL_DOWNLOAD_MESSENGER,
  URL_DOWNLOAD_MENULIST,
  URL_REGIONS,
  URL_GET_ATTENDANT,
  URL_UPLOAD_ATTENDANT,
  URL_SAVE_NOTE_ATTENDANT,
  URL_UPLOAD_OT_TIME,
  URL_UPLOAD_PHOTOS,
  URL_UPLOAD_PHOTODATA,
  URL_UPLOAD_EVIDENT,
  URL_CHECK_IMEI,
  URL_CHECK_IMEI2,
  URL_POST_SELLOUTUPLOAD,
  URL_POST_SELLOUTUPLOAD_DB,
  URL_SELLOUT_DUPLICATE,
  URL_SELLOUT_DUPLICATE_CONFIRM,
  URL_SELLOUT_EVIDENT,
  URL_SELLOUT_UPDATE_PHONE,
  URL_UPLOAD_DISPLAY,
  URL_UPLOAD_AUDIT_DISPLAY,
  URL_UPLOAD_OOS,
  URL_UPLOAD_STOCK,
  URL_POST_SURVEY_UPLOAD,
  URL_GET_CTSS_HISTORY,
  URL_GET_REQUEST_ITEMS,
  URL_POST_PROMOTIONUPLOAD,
  URL_POST_MARKET_UPLOAD,
  URL_POST_TRACKING_DISPLAY,
  URL_DOWNLOAD_MENUPOP,
  URL_DOWNLOAD_TOTALPOP,
  URL_DOWNLOAD_WARNINGPOP,
  URL_UPLOADPOP,
  URL_UPDATE_ORDER,
  URL_UPDATE_WAREHOUSE,
  URL_CONFIRM_ORDERS,
  URL_INSERT_POPSHOP,
  URL_ORDERSPOP,
  URL_INSTALL_POP,
  URL_GET_LISTWEEK,
  URL_GET_SHIFTTYPE,
  URL_REGISTERPLAN_LISTWEEK,
  URL_REGISTERPLAN_GETLIST,
  URL_REGISTERPLAN_COPY,
  URL_REGISTERPLAN_SAVE,
  URL_WORKINGPLAN_GETLIST,
  URL_WORKINGPLAN_CHANGE,
  URL_WORKINGPLAN_CHANGESHIFT,
  URL_WORKINGPLAN_UPLOAD_IMAGE,
  URL_WORKINGPLAN_BYDATE,
  URL_WORKING_SCHEDULE,
  URL_UPLOAD_WORKING_SCHEDULE,
  URL_FIELD_COACHING,
} = serverAddresses(URLDEFAULT, edition.addresses);
