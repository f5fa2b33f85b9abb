import { type Flag, isOn, listIn, recordIn } from '@/core/format/read';
import { type Answer, ask, deliver, get, post, postTwice, rowsOf, tell } from '@/core/request/ask';
import { textOf } from '@/core/request/reply';
import {
  URL_REGIONS,
  URL_UPLOAD_WORKING_SCHEDULE,
  URL_WORKING_SCHEDULE,
  URL_WORKINGPLAN_BYDATE,
} from '@/editions/config';
import { type ListRow, listRows } from '../queries/masterLists';
import type { Id } from '../rawReports/rawReports';

type Text = string | null;

/** What happens to a trip on the server. */
export const ACTION_UPLOAD = {
  INSERT: 'INSERT',
  UPDATE: 'UPDATE',
  DELETE: 'DELETE',
  APPROVED: 'APPROVED',
  REJECT: 'REJECT',
  /** An additional trip, which is registered in the month in which it begins. */
  PLUS: 'PLUS',
  DOCUMENT: 'DOCUMENT',
  /** A trip that is to be confirmed once more. */
  RECONFIRM: 'RECONFIRM',
} as const;
export type TripAction = keyof typeof ACTION_UPLOAD;

/** Facts about the whole list, which its first row has. */
export interface BusinessTripRowHead {
  /** Money that is left, in VND. */
  remaining?: Flag;
  isLockCreate?: Flag;
  isLockOutMonth?: Flag;
  isLockResultTrips?: Flag;
  /** 1: trips of this month can still be registered. */
  isCreateInMonth?: Flag;
  /** The rules of trips, and what is paid for them. JSON, like all members below except `limitCostSupport`. */
  tripConfig?: Text;
  quotaData?: Text;
  /** The limits for existing trips, and for new ones. */
  limitCost?: Text;
  limitCostMain?: Text;
  listProvinceCentral?: Text;
  limitCostSupport?: Flag;
}

/** Amounts are whole VND and may come as texts; days are YYYYMMDD. */
export interface BusinessTripRow extends BusinessTripRowHead {
  idTrip: Id;
  workingScheduleId: Id;
  status: Text;
  provinceFromVN: Text;
  provinceToVN: Text;
  provinceFromCode: Text;
  provinceToCode: Text;
  /** JSON: its provinces or points. */
  provinceList: Text;
  addressStart: Text;
  addressEnd: Text;
  locationStart: Text;
  locationEnd: Text;
  fromDate: number | string;
  toDate: number | string;
  days: Flag;
  nights: Flag;
  note: Text;
  confirmNote: Text;
  /** What was said of the trip when it was planned. */
  confirmPlan?: Text;
  supportKM: Flag;
  supportCar: Flag;
  supportVehicalOther: Flag;
  supportNight: Flag;
  supportLunch: Flag;
  supportDinner: Flag;
  supportOther: Flag;
  totalSupport: Flag;
  kilometer: Flag;
  kmValue: Flag;
  typeKM: Text;
  typePeople: Text;
  costNote: Text;
  typeVehicle: Text;
  typeAdvance: Text;
  movingSteps: Text;
  tripReplace: Flag;
  /** JSON: the trips that it replaces. */
  tripReplaceDetail?: Text;
  confirmReplace?: Flag;
  isConfirm?: Flag;
  isUpdate?: Flag;
  isDelete?: Flag;
  isReConfirm?: Flag;
  isDocument?: Flag;
  /** 1: a reason can be given with the decision. */
  isNotePlan?: Flag;
  disableNote?: Flag;
  isCanReplace?: Flag;
  /** 1: `provinceList` has points, not provinces. */
  isUsePoint?: Flag;
  /** The row as the server sent it, which is sent back. */
  given: object;
}

export interface ProvinceItem {
  provinceCode: string;
  itemName: Text;
  latitude?: Flag;
  longitude?: Flag;
  /** JSON: its `ProvinceShopRow`s. */
  dataByProvince?: Text;
}

/** A store of a province. If a coordinate is missing or 0, its position is unknown. */
export interface ProvinceShopRow {
  provinceCode: string;
  province: Text;
  districtCode: string | number;
  district: Text;
  shopName: Text;
  address: Text;
  latitude?: Flag;
  longitude?: Flag;
}

const textIn = (value: unknown): Text =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : null;

/** Turns members of a row into texts, because the server may send them as numbers. Other values become null. */
const withTexts =
  <Row>(...texts: string[]) =>
  (row: Record<string, unknown>) => {
    const told = texts.filter((name) => name in row);
    return { ...row, ...Object.fromEntries(told.map((name) => [name, textIn(row[name])])) } as Row;
  };

const tripOf = withTexts<BusinessTripRow>(
  'status',
  'provinceFromVN',
  'provinceToVN',
  'addressStart',
  'addressEnd',
  'locationStart',
  'locationEnd',
  'note',
  'confirmNote',
  'confirmPlan',
  'typeKM',
  'typePeople',
  'costNote',
);
const trips = (path: string) => {
  const endpoint = get(`WorkingSchedule/${path}`);
  return (fromdate: string, todate: string) =>
    ask(endpoint, { headers: { fromdate, todate } }, (reply) =>
      rowsOf<Record<string, unknown>>(reply)?.map((given): BusinessTripRow => ({ ...tripOf(given), given })),
    );
};

// Functions that load data from the server throw an error with the text for the user. Days are YYYYMMDD.

export const GetBusinesTrips = trips('getlist');
/** Trips whose result waits to be confirmed. */
export const GetConfirmTrips = trips('confirmlist');
export const GetProvinceByShop = () => ask(get('shops/province'), {}, rowsOf<ProvinceItem>);

/** A list that the server configures, such as the distances or the people in a room. */
export const GetDataMasterBusiness = async (listCode: string): Promise<(ListRow & { itemName: Text })[]> =>
  (await listRows('ListCode = ? ORDER BY OrderBy', [listCode])).map((row) => ({ ...row, itemName: row.name }));

export const UploadBusiness = (typeName: TripAction, trip: object) =>
  tell(postTwice('workingschedule/uploadtrips'), { headers: { typeName }, body: trip });

// What trips have cost.

export const UploadTripBill = postTwice('workingschedule/tripbills');
/** The month's sums in `table`, its trips in `table1`. */
export const GetDataTripBills = <Sums, Trip>(year: number, month: number) =>
  ask(UploadTripBill, { body: { year, month } }, (reply) => {
    const { table, table1 } = recordIn(reply.data) ?? {};
    const rows = rowsOf<Record<string, unknown>>({ ...reply, data: table1 });
    const dataDetail = rows?.map(withTexts<Trip>('note', 'provinceFrom'));
    return dataDetail && { dataDefault: listIn<Sums>(table)?.[0], dataDetail };
  });
export const GetDataTripBillsDetail = <Detail>(detailId: Id) =>
  ask(get('workingschedule/tripbillsDetail'), { headers: { detailId } }, ({ data }) => listIn<Detail>(data)?.[0]);
/** Makes the server download the file behind a link. The text of the answer says where the server has saved it. */
export const checkLinkInvoice = (fileUrlInfo: string, year: number, month: number) =>
  tell(get('upload/downloadinvoice'), { headers: { fileUrlInfo, year, month } });
export const SendInvoice = (body: object) => tell(postTwice('workingschedule/saveinvoice'), { body });
/** Carries costs over to the next period. The first row of the reply says whether this is accepted. */
export async function SaveNextBill(body: object): Promise<Answer> {
  const { reply, ...answer } = await deliver(postTwice('workingschedule/savenextbill'), { body });
  const [row] = listIn<{ status?: Flag; message?: unknown }>(reply?.data) ?? [];
  return answer.isAccepted
    ? { ...answer, isAccepted: isOn(row?.status, 200), text: textIn(row?.message) ?? '' }
    : answer;
}

// What managers decide.

/** The employees who have trips to confirm, and those whom the search offers. */
export const GetDataConfirmBusiness = <Row, Person>(fromDate: string, toDate: string) =>
  ask(get('workingschedule/dataconfirm'), { headers: { fromDate, toDate } }, (reply) => {
    const { table, table1 } = recordIn(reply.data) ?? {};
    const people = rowsOf<Row>({ ...reply, data: table });
    return people && { rows: people, employees: listIn<Person>(table1) ?? [] };
  });
export const UploadConfirmBusiness = (changed: readonly object[]) =>
  tell(postTwice('workingschedule/confirmtrips'), { body: changed });

// The older request for a trip.

export const UploadBussinessTrip = (detail: object) =>
  tell(post(URL_UPLOAD_WORKING_SCHEDULE), { body: { Details: JSON.stringify([detail]) } });
export const GetListRegions = <Row>() => ask(get(URL_REGIONS), {}, rowsOf<Row>);
export const GetListWorkingSchedule = <Row>(fromdate: string, todate: string) =>
  ask(get(URL_WORKING_SCHEDULE), { headers: { fromdate, todate } }, (reply) =>
    rowsOf<Record<string, unknown>>(reply)?.map(withTexts<Row>('status')),
  );
/** The planned stores of a period. If there are none, the reply may have null instead of a list, and no status. */
export const getWorkingPlanByDate = <Row>(fromDate: string, toDate: string) =>
  ask(get(URL_WORKINGPLAN_BYDATE), { headers: { fromDate, toDate } }, (reply) =>
    reply.data === null && !textOf(reply) ? [] : rowsOf<Row>(reply),
  );
