import { dayNumber, dayText, minuteOf, timeText } from '../clock.ts';
import { approvedLeave } from '../data/leave.ts';
import { accounts } from '../data/people.ts';
import { storesOf } from '../data/schedulePlans.ts';
import type { StoreRow } from '../data/stores.ts';
import { isWorkday } from '../data/timesheets.ts';
import type { Call } from '../request.ts';
import { marksOf } from './attendants.ts';
import { distance } from './places.ts';

/** What an employee did at a store on a day. */
export interface Visit {
  store: StoreRow;
  /** In order of time. Even types are check-ins, odd ones check-outs. Some may not have arrived yet. */
  marks: { type: number; time: string; photoPath: string; metres: number }[];
  minutes: number;
  /** In hours, as it was registered. */
  overtime: number;
}

function visitOf(store: StoreRow, marks: Visit['marks'], overtime: number): Visit {
  const minutes = marks.reduce((sum, { type, time }, index) => {
    const before = marks[index - 1];
    return type % 2 && before?.type === type - 1 ? sum + minuteOf(time) - minuteOf(before.time) : sum;
  }, 0);
  return { store, marks, minutes, overtime };
}

/** The first check-in and the last check-out of a day. `end` is undefined while the employee is in a store. */
export function spanOf(visits: Visit[]) {
  const marks = visits.flatMap((visit) => visit.marks).sort((one, other) => one.time.localeCompare(other.time));
  const last = marks.at(-1);
  return { begin: marks.find(({ type }) => type % 2 === 0), end: last && last.type % 2 ? last : undefined };
}

/** The times of a usual day at two stores. Now and then it begins late, or ends with overtime. */
function usualTimes(employeeId: number, day: number): [first: string[], second: string[], overtime: number] {
  const overtime = (day % 100) % 11 ? 0 : 2;
  const isLate = ((day % 100) + employeeId) % 9 === 0;
  return [[isLate ? '08:50' : '08:00', '12:00'], ['13:00', overtime ? '19:00' : '17:00'], overtime];
}

/**
 * Returns a function that returns an employee's visits of a day (YYYYMMDD) as they were recorded. A past workday
 * without a record is a usual day. So is today for colleagues who can't sign in, as far as it has passed.
 */
export function visitsOf({ state, world }: Pick<Call, 'state' | 'world'>, employeeId: number) {
  const [today, now] = [dayNumber(), timeText().slice(11, 16)];
  const leave = approvedLeave({ state, world }, employeeId);
  const signsIn = accounts.some(({ id }) => id === employeeId);
  const stores = storesOf({ world }, employeeId);

  return (day: number): Visit[] => {
    // A mark that failed at first may arrive after later ones.
    const inOrder = marksOf(state, employeeId, day).sort((one, other) => one.photoTime - other.photoTime);
    const recorded = Map.groupBy(inOrder, ({ shopId }) => shopId);
    if (recorded.size) {
      return [...recorded].flatMap(([id, marks]) => {
        const store = world.everyStore.find(({ shopId }) => shopId === id);
        if (!store) return [];
        const shown = marks.map((mark) => ({
          type: Number(mark.photoType),
          time: mark.photoFullTime.slice(11, 16),
          photoPath: mark.photoPath,
          metres: Math.round(distance(store, mark)),
        }));
        return visitOf(store, shown, marks[0]?.timeOT ?? 0);
      });
    }
    const isFree = !isWorkday(String(day)) || leave.get(dayText(day)) === 1;
    if (isFree || day > today || (day === today && signsIn)) return [];
    const [first, second, overtime] = usualTimes(employeeId, day);
    return [first, second].flatMap((times, index) => {
      const store = stores[index];
      const past = times.filter((time) => day < today || time <= now);
      if (!store || !past.length) return [];
      const marks = past.map((time, type) => ({
        type,
        time,
        photoPath: `uploaded/demo/store-${(index + type) % 7}.png`,
        metres: 12 + index * 7,
      }));
      return visitOf(store, marks, index && past[1] ? overtime : 0);
    });
  };
}
