import { isOn } from '@/core/format/read';
import type { Answer } from '@/core/request/ask';
import {
  ACTION_CONFIRM_PG,
  ACTION_CONFIRM_SR,
  GetDataConfirmByPG,
  GetDataConfirmBySR,
  type PgConfirmItem,
  type SrConfirmItem,
  type SrConfirmShopItem,
} from '@/storage/plans/shiftPlans';
import { type Kind, kinds } from './kinds';
import type { Loaded, Request } from './rows';

/** What makes the approval screens differ. */
export interface Way {
  load: (isKnown: (year: number) => boolean) => Promise<Loaded>;
  send: (requests: Request[]) => Promise<Answer>;
  /** The kinds of requests that are decided on this screen. Others are only shown. */
  decides: readonly Kind['name'][];
  /** Whether a changed request has anything to send. */
  isDecided: (request: Request) => boolean;
  /** The text for the user if nothing was decided. */
  undecided?: string;
  /** Names the decision in the message that its note is too short. */
  reasonTo: (isRefused: boolean) => string;
  /** A store that the employee adds needs a note as long as nothing is decided about it. */
  asksNoteOfAdded?: boolean;
  /** What is shown below the name of an employee. */
  head?: 'leave' | 'counts';
  showsPhotos?: boolean;
  /** Shows the stores of the day on the card. */
  showsStores?: boolean;
  /** Turns the arrow beside the changed stores when their list is open. */
  turnsArrow?: boolean;
}

/** The employees whom the server notifies, one for each request. */
const employeesOf = (requests: readonly Request[]) => requests.map(({ employeeId }) => employeeId).join(',');

/** The text in the note field of a store. */
export const noteOf = ({ confirmPlanNote, supNote }: Request['shops'][number]) =>
  String(confirmPlanNote ?? supNote ?? '');

const shopItems = ({ employeeId, auditDate, shops }: Request) =>
  shops.map(
    (shop): SrConfirmShopItem => ({
      EmployeeId: employeeId,
      ShopId: shop.shopId,
      WorkingDay: auditDate,
      Status: shop.status,
      LastStatus: shop.lastStatus,
      Confirm: shop.confirm,
      SupNoteShop: noteOf(shop),
    }),
  );

const srItem = (row: Request): SrConfirmItem => ({
  EmployeeId: row.employeeId,
  ShopId: row.shopId,
  BShopId: row.bShopId,
  PlanDate: row.auditDate,
  ShiftType: row.shiftType,
  Confirm: row.confirm,
  LastChanged: row.shiftChange,
  ReasonId: row.reasonId,
  SupNote: row.supNote,
  ShopList: JSON.stringify(shopItems(row)),
});

const pgItem = (row: Request): PgConfirmItem => ({
  PlanId: row.planId,
  EmployeeId: row.employeeId,
  ShopId: row.shopId,
  PlanDate: row.auditDate,
  ShiftType: row.shiftType,
  Confirm: row.confirm,
  LastChanged: row.shiftChange,
  ReasonId: row.reasonId,
  SupNote: row.supNote,
  ConfirmLate: row.confirmLate ?? null,
  ConfirmEarlier: row.confirmEarlier ?? null,
  SupNoteLate: row.supNoteLate ?? null,
  SupNoteEarlier: row.supNoteEarlier ?? null,
});

/** For requests of sales staff: another shift, leave, and the stores of a day. */
export const ofSalesStaff: Way = {
  load: GetDataConfirmBySR,
  send: (requests) => ACTION_CONFIRM_SR(requests.map(srItem), employeesOf(requests)),
  decides: ['SHIFT'],
  isDecided: () => true,
  reasonTo: () => 'không xác nhận',
  asksNoteOfAdded: true,
};

export const ofPromoters: Way = {
  load: GetDataConfirmByPG,
  send: (requests) => ACTION_CONFIRM_PG(requests.map(pgItem), employeesOf(requests)),
  decides: ['SHIFT', 'LATE', 'EARLIER'],
  isDecided: (row) => !!row.mayBeDecided || kinds.some(({ decision }) => !isOn(row[decision] ?? 0, 0)),
  undecided:
    'Bạn chưa thực hiện phê duyệt/từ chối yêu cầu nào, Vui lòng phê duyệt/từ chối các yêu cầu bên dưới trước khi gửi dữ liệu',
  reasonTo: () => 'không xác nhận',
};
