/*
 * Answers the requests with which an employee settles the costs of business trips. The bills of a
 * month are worked out anew for each request, from fixed bills and from the employee's approved or
 * finished trips. Once a bill is changed, a full copy is kept under its `detailId`, and that copy
 * replaces the derived bill from then on. Saving and carrying over therefore look the bill up
 * first and then put back a whole new one. Storing a linked invoice stands apart and touches no
 * bill.
 */
import type { CostName, TripBillDetail, TripBillRow, TripCostRecord } from '../../../src/trips/settlement/bills.ts';
import { dayText, shownDay, timeText } from '../../clock.ts';
import { billStatuses, billsOf, costsOf, kindsOfCosts, type TripBill } from '../../data/tripBills.ts';
import { statuses } from '../../data/trips.ts';
import { type Call, type FieldRequest, found, get, post, Refusal, reply } from '../../request.ts';
import { storeFile } from '../upload.ts';
import { tripsOf } from './lists.ts';

type Of = Pick<Call, 'state' | 'employee'>;

/**
 * The employee's id is part of the name because `billsOf` gives the same bills, with the same ids,
 * to each employee. Without it, one employee's change would show up for another.
 */
const kept = ({ state, employee }: Of) => state.records<TripBill>(`tripBill ${employee.employeeId}`);

/**
 * Amounts may be texts, and a missing one counts as 0.
 */
const sum = (...amounts: unknown[]) => amounts.reduce<number>((total, amount) => total + Number(amount ?? 0), 0);

/** Returns the trips of a month as they are now, with the approved trips of the employee's list. */
function tripsOfMonth(of: Of, year: number, month: number): TripBill[] {
  // A trip belongs to the month in which it starts: 20240531 becomes 202405, which equals 2024 *
  // 100 + 5, even if the trip ends in June.
  const made = tripsOf(of.state, of.employee).filter(
    ({ status, fromDate }) =>
      (status === statuses.approved || status === statuses.done) &&
      Math.floor(Number(fromDate) / 100) === year * 100 + month,
  );
  const listed = made.map((trip): TripBill => {
    // Trip 10001 gets the bill id 510001. `tripOf` finds the bill by this id, so it must come out
    // the same on each request.
    const [detailId, workingScheduleId] = [500_000 + Number(trip.idTrip), Number(trip.workingScheduleId)];
    const { provinceFromVN, provinceToVN: provinceTo, provinceList, isUsePoint, addressStart } = trip;
    const paid = {
      hotelCosts: sum(trip.supportNight),
      foodCosts: sum(trip.supportLunch, trip.supportDinner),
      moveCosts: sum(trip.supportCar, trip.supportVehicalOther),
      supportKMCosts: sum(trip.supportKM),
    };
    // What the named costs leave of the total goes here, so that the bill adds up to
    // `totalSupport`: 500,000 with 90,000 for the car leaves 410,000.
    const otherCosts = sum(trip.totalSupport) - sum(...Object.values(paid));
    return {
      detailId,
      workingScheduleId,
      statusId: 1,
      fromDate: Number(trip.fromDate),
      toDate: Number(trip.toDate),
      places: { provinceFrom: isUsePoint ? addressStart : provinceFromVN, provinceTo, provinceList, isUsePoint },
      isInView: 1,
      costs: costsOf(detailId, { ...paid, otherCosts }),
    };
  });
  // A kept copy only takes the place of a bill that is listed for the month; it adds none of its
  // own.
  return [...billsOf(year, month), ...listed].map((trip) => kept(of).get(trip.detailId) ?? trip);
}

function tripOf(of: Of, detailId: number): TripBill {
  const trip = kept(of).get(detailId);
  if (trip) return trip;
  // A trip that was never changed is in the employee's list, or its id begins with its month.
  const days = [...tripsOf(of.state, of.employee).map(({ fromDate }) => Number(fromDate)), detailId];
  // Each day is cut into a year and a month: 20240531 gives 2024 and 5. The id itself comes last,
  // for bills that match no trip of the employee.
  for (const day of days) {
    const found = tripsOfMonth(of, Math.floor(day / 10_000), Math.floor(day / 100) % 100);
    const one = found.find((trip) => trip.detailId === detailId);
    if (one) return one;
  }
  // Throwing spares the callers a check: what `tripOf` returns is always a bill.
  throw new Refusal(404, 'Không tìm thấy chuyến công tác');
}

/**
 * Both the first and the last day count, so the 1st to the 3rd is 2 + 1 = 3 days.
 */
const daysOf = ({ fromDate, toDate }: TripBill) =>
  (Date.parse(dayText(toDate)) - Date.parse(dayText(fromDate))) / 86_400_000 + 1;
const amountOf = (cost: TripCostRecord | undefined) => Number(cost?.costs ?? 0);
const sumOf = ({ costs }: TripBill) => Object.values(costs).reduce((sum, cost) => sum + amountOf(cost), 0);

/**
 * A bill can be changed in status 1 or 3 and is closed in the others. The rights are sent as 1 or
 * 0, and the two `InView` ones follow the bill, not its status.
 */
function rightsOf({ statusId, isInView }: TripBill) {
  const isOpen = statusId === 1 || statusId === 3 ? 1 : 0;
  return {
    isCanEdit: isOpen,
    isCanCancel: isOpen,
    isCancelInView: isInView,
    isCanNext: isOpen,
    isCanNextInView: isInView,
    isCanSubmit: isOpen,
  };
}

function rowOf(trip: TripBill): TripBillRow {
  const { detailId, workingScheduleId, statusId, note, adminNote, costs } = trip;
  // Each kind of cost becomes a field of the row, with 0 for a kind that the bill lacks.
  const amounts = kindsOfCosts.map(({ ref_Name }) => [ref_Name, amountOf(costs[ref_Name])]);
  return {
    ...Object.fromEntries(amounts),
    ...trip.places,
    ...rightsOf(trip),
    detailId,
    billInfoId: 70 + statusId,
    workingScheduleId,
    statusId,
    note,
    confirmNote: adminNote,
    fromDate: shownDay(trip.fromDate),
    toDate: shownDay(trip.toDate),
    totalCosts: sumOf(trip),
    listTab: JSON.stringify(billStatuses),
  };
}

const bills = post<{ year: number; month: number }>('workingschedule/tripbills', 'twice', (call) => {
  const { year, month } = call.body;
  const trips = tripsOfMonth(call, year, month);
  // Adds up whole bills, whatever the status of their single costs.
  const sumOfStatus = (status: number) =>
    trips.filter(({ statusId }) => statusId === status).reduce((sum, trip) => sum + sumOf(trip), 0);
  // Single costs can be carried over while their bill keeps its status. These parts are added to
  // the bills in status 6: one of 300,000 and a part of 50,000 make 350,000.
  const carried = trips
    .flatMap(({ costs }) => Object.values(costs))
    .reduce((sum, cost) => sum + Number(cost.nextCosts ?? 0), 0);
  const sums = {
    confirmCosts: sumOfStatus(5),
    prevCosts: 250_000,
    waitCosts: sumOfStatus(2),
    nextCosts: sumOfStatus(6) + carried,
    cancelCosts: sumOfStatus(7),
  };
  return found({ table: [sums], table1: trips.map(rowOf) });
});

const details = get('workingschedule/tripbillsDetail', (call) => {
  const trip = tripOf(call, Number(call.header('detailId')));
  const { employeeCode, employeeName } = call.employee;
  const status = billStatuses.find(({ Id }) => Id === trip.statusId);
  // Each kind becomes the text of a list with its one cost, or `[]` if there is none.
  const costs = kindsOfCosts.map(({ ref_Name }) => [ref_Name, JSON.stringify([trip.costs[ref_Name]].filter(Boolean))]);
  // The order matters: later fields replace those of `rowOf`. The amounts give way to the lists of
  // costs, the dates get another form, and `listTab` holds the kinds of costs instead of the
  // statuses.
  const detail: TripBillDetail = {
    ...rowOf(trip),
    ...Object.fromEntries(costs),
    employeeCode,
    employeeName,
    fromDate: dayText(trip.fromDate),
    toDate: dayText(trip.toDate),
    dayWork: daysOf(trip),
    nightWork: daysOf(trip) - 1,
    statusName: status?.nameVN,
    colorHightlight: status?.color,
    adminNote: trip.adminNote,
    adminTime: trip.adminNote && timeText(),
    listTab: JSON.stringify(kindsOfCosts),
  };
  return found([detail]);
});

type Sent = TripCostRecord & { detailId?: number; sendType: string; typeCancel?: string };

/** The id of a cost contains the id of its trip. */
const detailOf = ({ detailId, itemId }: Pick<Sent, 'detailId' | 'itemId'>) =>
  detailId ?? Math.floor(Number(itemId) / 10);

/**
 * The comparison is strict, so an id sent as text does not match a number.
 */
const nameOf = (trip: TripBill, itemId: unknown) =>
  Object.entries(trip.costs).find(([, cost]) => cost.itemId === itemId)?.[0] as CostName;

const save = post<Sent>('workingschedule/saveinvoice', 'twice', (call) => {
  const { sendType, typeCancel, ...cost } = call.body;
  // Without a `detailId` the trip comes from the cost: item 5100012 leads to bill 510001.
  const trip = tripOf(call, detailOf(cost));
  const name = nameOf(trip, cost.itemId);
  // Puts the bill as it was read above together with the new values. A second call in the same
  // request would start from the old bill again and lose the first change.
  const change = (values: Partial<TripBill>) => kept(call).put(trip.detailId, { ...trip, ...values });
  const changeCost = (values: Partial<TripCostRecord>) =>
    change({ costs: { ...trip.costs, [name]: { ...trip.costs[name], ...values } } });
  // Submitting closes the whole bill with status 2, while saving changes one cost and leaves the
  // status alone. Whatever else is sent cancels, either one cost or the whole bill, with status 7.
  if (sendType === 'submit') change({ statusId: 2, note: cost.note ?? '' });
  else if (sendType === 'save') changeCost(cost);
  else if (typeCancel === 'item') changeCost({ note: cost.note, statusId: 7 });
  else change({ statusId: 7, note: cost.note ?? '' });
  return reply(200, 'Đã lưu');
});

const carryOver = post<TripCostRecord & { detailId: number; typeNext: string }>(
  'workingschedule/savenextbill',
  'twice',
  (call) => {
    const { detailId, typeNext, itemId, costs, nextCosts, note } = call.body;
    const trip = tripOf(call, detailId);
    // A whole trip moves by its status alone; its amounts stay as they are and count in
    // `nextCosts` of the month.
    if (typeNext === 'trip') kept(call).put(detailId, { ...trip, statusId: 6, note: note ?? '' });
    else {
      const name = nameOf(trip, itemId);
      // The sent amounts replace both what is settled now and what is carried over. The note is
      // used only for a whole trip.
      const cost = { ...trip.costs[name], itemId, costs, nextCosts };
      kept(call).put(detailId, { ...trip, costs: { ...trip.costs, [name]: cost } });
    }
    return found([{ status: 200, message: 'Đã chuyển kỳ sau' }]);
  },
);

const fetchLink = get('upload/downloadinvoice', ({ header, state }) => {
  const [year, month] = [header('year'), header('month')];
  // It is enough that the link contains "pdf" somewhere, in upper or lower case.
  if (!/pdf/i.test(header('fileUrlInfo'))) return reply(400, 'Đường dẫn không có tệp tin');
  // Numbers go on from the count of stored files: after four files comes `link-5.pdf`.
  const name = `link-${state.files().length + 1}.pdf`;
  // The link is not opened; the stored content is just the marker with which a PDF begins.
  return reply(200, storeFile(state, `invoice-${year}-${month}`, name, Buffer.from('%PDF-1.4').toString('base64')));
});

export const billsRequests: FieldRequest[] = [bills, details, save, carryOver, fetchLink];
