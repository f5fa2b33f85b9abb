import { darkMode, lightMode } from '@/Themes/palettes';
import type { GAppState } from './types';

/** Action types by the names the code uses; some screens send the texts themselves. */
export const ACTION = {
  SELECT_SHOP: 'SELECT_SHOP',
  SET_SERCURITY: 'SET_LOADED_TOUCH_ID',
  SET_NOTIFY: 'COUNT_NOTIFY',
  SET_USERINFO: 'SET_USERINFO',
  SET_WORKINFO: 'SET_WORKINFO',
  SET_KPIINFO: 'SET_KPIINFO',
  SET_THEME: 'MODE',
  SET_FORMNOW: 'FORMNOW',
  SET_FORMSTATUS: 'FORMSTATUS',
  SET_PERMISSION: 'PERMISSION',
  SET_FILEINFO: 'FILEINFO',
  SET_BUSINESS_TRIPS: 'BUSINESSTRIPS',
  SET_KPI_SUMMARY: 'KPISUMMARY',
  SEARCH_DATA: 'SEARCH_DATA',
  SELECT_DATA: 'SELECT_DATA',
  IS_EDIT: 'IS_EDIT',
  IS_LOADING: 'IS_LOADING',
  IS_START_DISPLAY: 'IS_START_DISPLAY',
  ACTIVE_CAMERA: 'ACTIVE_CAMERA',
} as const;

interface AppAction {
  type: string;
  [payload: string]: unknown;
}

const initialState: GAppState = {
  appcolor: {},
  shopinfo: {},
  userinfo: {},
  countNotify: 0,
  isLoadedTouchID: false,
  workinfo: {},
  kpiinfo: {},
  formstatus: false,
  formdata: {},
  shoplist: [],
  homemenu: [],
  photoinfo: {},
  statusPermission: 0,
  tripResult: {},
  kpiSummary: [],
  searchData: {},
  selectData: {},
  isEdit: false,
  isLoading: false,
  isStartDisplay: false,
  activeCamera: false,
};

/** Actions that put their payload into one field: type text → [field, payload]. */
const setters: Record<string, [field: keyof GAppState, payload: string]> = {
  [ACTION.SELECT_SHOP]: ['shopinfo', 'shopinfo'],
  [ACTION.SET_SERCURITY]: ['isLoadedTouchID', 'boolean'],
  [ACTION.SET_NOTIFY]: ['countNotify', 'notifyNum'],
  [ACTION.SET_WORKINFO]: ['workinfo', 'workinfo'],
  [ACTION.SET_KPIINFO]: ['kpiinfo', 'kpiinfo'],
  [ACTION.SET_FORMSTATUS]: ['formstatus', 'status'],
  [ACTION.SET_PERMISSION]: ['statusPermission', 'statusPermission'],
  [ACTION.SET_FILEINFO]: ['photoinfo', 'fileinfo'],
  [ACTION.SET_BUSINESS_TRIPS]: ['tripResult', 'itemTrips'],
  [ACTION.SET_KPI_SUMMARY]: ['kpiSummary', 'kpiSummary'],
  [ACTION.SEARCH_DATA]: ['searchData', 'search'],
  [ACTION.SELECT_DATA]: ['selectData', 'select'],
  [ACTION.IS_EDIT]: ['isEdit', 'isEdit'],
  [ACTION.IS_LOADING]: ['isLoading', 'isLoading'],
  [ACTION.IS_START_DISPLAY]: ['isStartDisplay', 'isStartDisplay'],
  [ACTION.ACTIVE_CAMERA]: ['activeCamera', 'activeCamera'],
};

export function reducer(state: GAppState = initialState, action: AppAction): GAppState {
  switch (action.type) {
    case ACTION.SET_USERINFO:
      return withUser(state, action.userinfo as GAppState['userinfo']);
    case ACTION.SET_THEME:
      return { ...state, appcolor: action.mode === true ? darkMode : lightMode };
    case ACTION.SET_FORMNOW:
      return { ...state, formdata: action.data as GAppState['formdata'], formstatus: true };
  }
  const setter = setters[action.type];
  return setter ? { ...state, [setter[0]]: action[setter[1]] } : state;
}

/** Clears the store filter for another employee, who has other stores. */
const withUser = (state: GAppState, userinfo: GAppState['userinfo']): GAppState => ({
  ...state,
  userinfo,
  searchData: userinfo.employeeId === state.userinfo.employeeId ? state.searchData : {},
});
