import { bindActionCreators } from '@reduxjs/toolkit';
import { GetFormNow } from '../request/forms';
import { ACTION } from './reducer';
import type { AppDispatch, AppStore } from './store';
import type { GAppState, ShopInfo } from './types';

type Step = (dispatch: AppDispatch, getState: AppStore['getState']) => Promise<void>;

/** A creator whose step dispatches one action and ends when the store has applied it. */
const creator =
  <Payload>(type: string, payload: string) =>
  (value: Payload): Step =>
  async (dispatch) => {
    dispatch({ type, [payload]: value });
  };

export const AppCreateAction = {
  /** Opens the first survey that is due; an open one stays when the server has nothing new. */
  GetFormNow: (): Step => async (dispatch) => {
    const [data] = await GetFormNow();
    if (data) dispatch({ type: ACTION.SET_FORMNOW, data });
  },
  SetLoadedTouchID: creator<boolean>(ACTION.SET_SERCURITY, 'boolean'),
  SetNotify: creator<number>(ACTION.SET_NOTIFY, 'notifyNum'),
  SetUserInfo: creator<GAppState['userinfo']>(ACTION.SET_USERINFO, 'userinfo'),
  SetShopInfo: creator<GAppState['shopinfo']>(ACTION.SELECT_SHOP, 'shopinfo'),
  /** Sets the position and the picture of a store, unless another store has been opened meanwhile. */
  SetShopPicture:
    ({ shopId, imageUrl, latitude, longitude }: Partial<ShopInfo>): Step =>
    async (dispatch, getState) => {
      const { shopinfo } = getState().GAppState;
      if (shopinfo?.shopId !== shopId) return;
      dispatch({ type: ACTION.SELECT_SHOP, shopinfo: { ...shopinfo, imageUrl, latitude, longitude } });
    },
  SetReport: creator<GAppState['workinfo']>(ACTION.SET_WORKINFO, 'workinfo'),
  SetKpiInfo: creator<GAppState['kpiinfo']>(ACTION.SET_KPIINFO, 'kpiinfo'),
  SetTheme: creator<unknown>(ACTION.SET_THEME, 'mode'),
  SetFormStatus: creator<boolean>(ACTION.SET_FORMSTATUS, 'status'),
  SetPermission: creator<number>(ACTION.SET_PERMISSION, 'statusPermission'),
  SetPhotoInfo: creator<GAppState['photoinfo']>(ACTION.SET_FILEINFO, 'fileinfo'),
  SetBusinesTrips: creator<GAppState['tripResult']>(ACTION.SET_BUSINESS_TRIPS, 'itemTrips'),
  SetKpiSummary: creator<GAppState['kpiSummary']>(ACTION.SET_KPI_SUMMARY, 'kpiSummary'),
  SET_SearchData: creator<GAppState['searchData']>(ACTION.SEARCH_DATA, 'search'),
  SET_SelectData: creator<GAppState['selectData']>(ACTION.SELECT_DATA, 'select'),
  SET_IsEdit: creator<boolean>(ACTION.IS_EDIT, 'isEdit'),
  SET_IsLoading: creator<boolean>(ACTION.IS_LOADING, 'isLoading'),
  SET_IsStartDisplay: creator<boolean>(ACTION.IS_START_DISPLAY, 'isStartDisplay'),
  SET_ActiveCamera: creator<boolean>(ACTION.ACTIVE_CAMERA, 'activeCamera'),
};

/** The creators bound to a store, as connected screens and the session receive them. */
export type GAppController = {
  [Name in keyof typeof AppCreateAction]: (...value: Parameters<(typeof AppCreateAction)[Name]>) => Promise<void>;
};

export const bindController = (dispatch: AppDispatch): GAppController =>
  bindActionCreators(AppCreateAction, dispatch) as unknown as GAppController;
