/*
 * Answers requests about the shift plans of the calling employee: week views, a copy of the
 * current week, saving, change requests and the same plans day by day. Reads filter ownPlans by
 * day, while most writes find the plan with planAt, derive a changed copy and store it with
 * keepPgPlan. When planAt moves a plan to another store it takes the old one out of the state, and
 * the moved plan is back there only once keepPgPlan has run. A day appears both as workDate,
 * YYYY-MM-DD text, and as auditDate, a YYYYMMDD number.
 */
import type { PlanConfig, PlanWeek } from '../../../src/storage/plans/shiftPlans.ts';
import { dayNumber, dayText, shownDay } from '../../clock.ts';
import {
  daysOfWeek,
  emptyPlan,
  keepPgPlan,
  type PgPlan,
  pgPlansOf,
  planWeeks,
  removePgPlan,
  shiftOf,
  shiftTypes,
  withShift,
} from '../../data/shiftPlans.ts';
import { type Call, type FieldRequest, get, listIn, paths, post, reply } from '../../request.ts';
import { storeFile } from '../upload.ts';
import { spanOf, visitsOf } from '../visits.ts';

/** The first row also has the values for the whole week. */
function weekOf(plans: PgPlan[], call: Call) {
  const { employeeId } = call.employee;
  const visitsOn = visitsOf(call, employeeId);
  // The index becomes stt, and row 0 also carries the lock and the shop list, so an empty list of
  // plans delivers neither. The lock is 1 if the first plan lies before the first day that
  // daysOfWeek() gives.
  return plans.map((plan, stt) => {
    // If there is no begin or end, the spreads below add nothing, so the time and photo fields are
    // absent rather than null.
    const { begin, end } = spanOf(visitsOn(plan.auditDate));
    return {
      ...plan,
      ...(begin && { timeIn: begin.time, photoIn: begin.photoPath }),
      ...(end && { timeOut: end.time, photoOut: end.photoPath }),
      stt,
      ...(stt === 0 && {
        isLockSavePlan: plan.auditDate < (daysOfWeek()[0] ?? 0) ? 1 : 0,
        shopList: JSON.stringify(
          call.world.storesOf(employeeId).map(({ shopId, shopName }) => ({ ShopId: shopId, ShopName: shopName })),
        ),
      }),
    };
  });
}

const ownPlans = (call: Call) => pgPlansOf(call, call.employee.employeeId);

/** Returns a test for the days from `FromDate` to `ToDate`. */
function within({ header }: Call) {
  // Cuts off a time of day, since workDate has none and a longer text would sort after it. Both
  // ends belong to the range.
  const [first, last] = [header('FromDate').slice(0, 10), header('ToDate').slice(0, 10)];
  return ({ workDate }: Pick<PgPlan, 'workDate'>) => workDate >= first && workDate <= last;
}

const byWeek = get('workingplan/planbyweek/v2', (call) => weekOf(ownPlans(call).filter(within(call)), call));

/** Returns the plans of the current week with the dates of another one. */
const copy = get('workingplan/list/copyplanv2', (call) => {
  const days = [0, 1, 2, 3].map(daysOfWeek);
  // Picks the first of the four weeks whose first day lies in the asked range. If none does, the
  // target is empty and nothing is copied.
  const target = days.find((week) => within(call)({ workDate: dayText(week[0] ?? 0) })) ?? [];
  const running = ownPlans(call).filter(({ auditDate }) => days[0]?.includes(auditDate));
  const copied = running.flatMap(({ employeeId, auditDate, shopId, shopCode, shopName, shiftType }) => {
    // Keeps the position within the week: a plan on the third day of the current week lands on
    // target[2]. An index of -1 gives undefined, which drops the plan below.
    const day = target[days[0]?.indexOf(auditDate) ?? -1];
    const store = call.world.stores.find((store) => store.shopId === shopId);
    // Only the shift is carried over, onto an empty plan, so notes and requests of the source stay
    // behind. The plan's own shop code and name win over those of the store.
    return day && store ? withShift(emptyPlan(employeeId, { ...store, shopCode, shopName }, day), shiftType) : [];
  });
  // The copy is only returned; this handler does not store it with keepPgPlan.
  return weekOf(copied, call);
});

const config = get('workingplan/configplan', ({ header }) => {
  const weeks = planWeeks();
  // The cast relies on planWeeks marking a current week; without one, reading running.value below
  // would throw.
  const running = weeks.find(({ isWeekNow }) => isWeekNow) as PlanWeek;
  // A FromDate that starts none of the weeks falls back to the current one.
  const chosen = weeks.find(({ fromDate }) => fromDate === header('FromDate')) ?? running;
  const answer: PlanConfig = {
    isCopy: 1,
    inWeek: chosen.isWeekNow ?? 0,
    weekChoose: chosen.value,
    inWeekValue: running.value,
  };
  return { data: [answer] };
});

interface Named {
  ShopId: number;
  /** Any text that begins with the day. */
  PlanDate: string;
}

/**
 * Returns the plan of a day at a store. If there is none, the day's plan at another store is moved, or a new one is
 * made.
 */
function planAt(call: Call, { ShopId, PlanDate }: Named, planId?: number): PgPlan | undefined {
  const store = call.world.stores.find(({ shopId }) => shopId === ShopId);
  const ofDay = ownPlans(call).filter(({ workDate }) => workDate === PlanDate.slice(0, 10));
  // With a planId only that plan of the day counts, and no other takes its place. Without one, or
  // with 0, the plan at the asked store comes first, then the first plan of the day.
  const known =
    ofDay.find((plan) => (planId ? plan.planId === planId : plan.shopId === ShopId)) ?? (planId ? undefined : ofDay[0]);
  // An unknown store cannot be moved to, so the plan stays where it is. If no plan was found
  // either, the result is undefined, which callers must handle.
  if (!store) return known;
  // Turns 2024-03-05 into 20240305, the form that emptyPlan takes.
  const day = Number(PlanDate.slice(0, 10).replaceAll('-', ''));
  if (!known) return emptyPlan(call.employee.employeeId, store, day);
  if (known.shopId === ShopId) return known;
  // Removal gets the plan as it was, before its shopId changes in the copy returned below.
  removePgPlan(call.state, known);
  const { shopId, shopCode = '', shopName = '' } = store;
  // Only the store fields are replaced, so the planId, shift, notes and open requests move along
  // with the plan.
  return { ...known, shopId, shopCode, shopName };
}

interface Saved {
  /**
   * 0 makes planAt search by store instead, because it tests the id for truth.
   */
  PlanId: number;
  ShopId: number;
  WorkDate: string;
  ShiftType: string | null;
  Note: string | null;
}

/**
 * Clears the request for another shift without touching the requests for times.
 */
const noChange = { shiftChange: null, shiftChangeName: null, confirmShift: 0 };

const save = post<Saved[]>(paths.URL_REGISTERPLAN_SAVE, 'twice', (call) => {
  for (const { PlanId, ShopId, WorkDate, ShiftType, Note } of call.body) {
    const plan = planAt(call, { ShopId, PlanDate: WorkDate }, PlanId);
    if (!plan) continue;
    // Saving the very shift that was asked for fulfils the request: if shiftChange is 'S' and 'S'
    // is saved, the request is cleared.
    const isDone = plan.shiftChange === ShiftType;
    // noChange has to come last, or the old request fields of the plan would win.
    keepPgPlan(call.state, { ...withShift(plan, ShiftType), notes: Note, ...(isDone && noChange) });
  }
  return reply(200, `Đã lưu lịch làm việc tuần ${call.header('WeekByYear')}`);
});

interface Asked extends Named {
  ShiftChange: string | null;
  NoteChangeShift: string | null;
  IsUpdateLate: number;
  TimeLate: number | null;
  NoteLate: string | null;
  TimeEarlier: number | null;
  NoteEarlier: string | null;
}

/** Returns the state of a request: 3 if something is asked for, otherwise 0. */
const waiting = (what: unknown) => (what ? 3 : 0);

/**
 * Notes the wanted shift beside the planned one, which stays in force. An empty ShiftChange
 * withdraws the request, as its state becomes 0, and the note on an earlier decision is dropped.
 */
const withChange = (plan: PgPlan, { ShiftChange, NoteChangeShift }: Asked): PgPlan => ({
  ...plan,
  shiftChange: ShiftChange,
  shiftChangeName: shiftOf(ShiftChange)?.Name ?? null,
  notes: NoteChangeShift,
  confirmShift: waiting(ShiftChange),
  supNote: null,
});

/**
 * An item concerns either lateness or leaving early, chosen by IsUpdateLate, and the other half of
 * the plan is kept. A TimeLate of 15 sets confirmLate to 3; null stores 0 minutes' worth of
 * request and state 0.
 */
const withTimes = (plan: PgPlan, asked: Asked): PgPlan =>
  asked.IsUpdateLate
    ? {
        ...plan,
        timeLate: asked.TimeLate ?? 0,
        noteLate: asked.NoteLate,
        confirmLate: waiting(asked.TimeLate),
        supNoteLate: null,
      }
    : {
        ...plan,
        timeEarlier: asked.TimeEarlier ?? 0,
        noteEarlier: asked.NoteEarlier,
        confirmEarlier: waiting(asked.TimeEarlier),
        supNoteEarlier: null,
      };

/**
 * Handles the items in order and stores each before the next. It ends at the first one without a
 * plan, and the items before that stay stored.
 */
function take(call: Call, items: Asked[], change: typeof withChange) {
  for (const item of items) {
    const plan = planAt(call, item);
    if (!plan) return reply(404, 'Không có lịch làm việc trong ngày này');
    keepPgPlan(call.state, change(plan, item));
  }
  return reply(200, 'Đã gửi yêu cầu đến quản lý');
}

/**
 * Builds handlers that differ only in path and change. Their items come as a list under dataPlan,
 * while changeShifts receives the list as the body itself.
 */
const ask = (path: string, change: typeof withChange) =>
  post<object>(`workingplan/pg/${path}`, 'once', (call) => take(call, listIn<Asked>(call.body, 'dataPlan'), change));

interface PlanPhoto {
  ShopId: number;
  PhotoDate: string;
  PhotoName: string;
  PhotoData: string;
}
const photo = post<PlanPhoto>(paths.URL_WORKINGPLAN_UPLOAD_IMAGE, 'once', ({ body, state }) => {
  // The day is passed on as digits only, such as 20240305.
  storeFile(state, body.PhotoDate.slice(0, 10).replaceAll('-', ''), body.PhotoName, body.PhotoData);
  return reply(200, 'Đã lưu hình ảnh');
});

// The same plans, day by day.

const decided = (decision: unknown) => (Math.abs(Number(decision)) === 1 ? Number(decision) : null);

/**
 * A waiting request (3) and no request (0) both appear as null in supConfirm and supConfirmLate;
 * only 1 and -1 get through. Plans of today can still be edited, those of earlier days cannot.
 */
const byDay = get(paths.URL_WORKINGPLAN_GETLIST, (call) => {
  const day = call.header('PlanDate');
  return ownPlans(call)
    .filter(({ workDate }) => workDate === day)
    .map((plan, stt) => ({
      stt,
      shopId: plan.shopId,
      shopName: plan.shopName,
      shopCode: plan.shopCode,
      address: call.world.stores.find(({ shopId }) => shopId === plan.shopId)?.address ?? '',
      shiftView: plan.shiftTypeName,
      dateView: shownDay(plan.auditDate),
      planDate: plan.dateSave,
      isWorking: plan.shiftGroup === 'ON' ? 1 : 0,
      isEdit: plan.auditDate < dayNumber() ? 0 : 1,
      supConfirm: decided(plan.confirmShift),
      shiftChange: plan.shiftChange,
      notes: plan.notes,
      supNote: plan.supNote ?? null,
      titleChangeShift: 'Gửi yêu cầu',
      colorChangeShift: '#085294',
      supConfirmLate: decided(plan.confirmLate),
      timeLate: plan.timeLate,
      noteLate: plan.noteLate,
      supNoteLate: plan.supNoteLate ?? null,
      titleWorkingLate: 'Gửi yêu cầu',
      colorWorkingLate: '#089490',
    }));
});

const shiftList = get(paths.URL_GET_SHIFTTYPE, () =>
  shiftTypes.map(({ Code, Name }) => ({ value: Code, label: Name })),
);

const workingMarks = post<(Named & { StatusPlan: number })[]>(paths.URL_WORKINGPLAN_CHANGE, 'twice', (call) => {
  for (const { StatusPlan, ...item } of call.body) {
    const plan = planAt(call, item);
    const isWorking = plan?.shiftGroup === 'ON';
    // Writes only if the mark differs from the shift group: 0 on a plan in group ON sets 'NT', and
    // 1 on a plan outside it sets 'S'. Without the test, 1 would replace other shifts of group ON
    // with 'S'.
    if (plan && isWorking !== (StatusPlan === 1)) keepPgPlan(call.state, withShift(plan, StatusPlan ? 'S' : 'NT'));
  }
  return reply(200, 'Đã cập nhật lịch làm việc');
});

/** Leaves plans as they are if a manager has decided on them, or if nothing has changed. */
const changeShifts = post<Asked[]>(paths.URL_WORKINGPLAN_CHANGESHIFT, 'twice', (call) =>
  take(call, call.body, (plan, item) => {
    // A waiting request is not yet decided, so new values may replace it. Otherwise the plan
    // itself is returned, and take stores it unchanged.
    const isNew = item.ShiftChange !== plan.shiftChange || item.NoteChangeShift !== plan.notes;
    return isNew && !decided(plan.confirmShift) ? withChange(plan, item) : plan;
  }),
);

export const weeksRequests: FieldRequest[] = [
  get(paths.URL_GET_LISTWEEK, planWeeks),
  byWeek,
  copy,
  config,
  save,
  ask('changeshift', withChange),
  ask('workinglate', withTimes),
  photo,
  byDay,
  shiftList,
  workingMarks,
  changeShifts,
];
