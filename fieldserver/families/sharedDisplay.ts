/*
 * Lets one user at a time edit a store's report. Each request names a store, a report and a mode;
 * the reply carries the session of another user who holds the report, or null if the caller may go
 * on. The sessions are records in the State, one for each pair of store and report.
 */
import type { Employee } from '../../src/core/session/record.ts';
import { now } from '../clock.ts';
import { type Call, get } from '../request.ts';
import type { State } from '../state.ts';

/** The user who is editing a store's report, as the application shows them to others. */
interface Session {
  employeeId: number;
  TypeName: string;
  FullName: string;
  EditDate: string;
  Mobile: string;
}
const sessions = (state: State) => state.records<Session>('editSession');
/**
 * The parts may be text from a header or numbers from another caller; both give the same key, such
 * as 101/203.
 */
const keyOf = (shopId: unknown, reportId: unknown) => `${shopId}/${reportId}`;

/** Ends the session of a user who leaves a report or has sent it. */
export function endSession(state: State, { employeeId }: Employee, shopId: unknown, reportId: unknown) {
  const key = keyOf(shopId, reportId);
  // Only the holder can end a session, so a user who was turned away does not free the report by
  // leaving.
  if (sessions(state).get(key)?.employeeId === employeeId) sessions(state).remove(key);
}

const begin = '1';
const leave = '-1';

const editSession = ({ header, employee, state }: Call) => {
  const [shopId, reportId, mode] = [header('shopId'), header('reportId'), header('formMode')];
  const key = keyOf(shopId, reportId);
  // Leaving comes before the lookup, so the caller's own session is already gone when the reply is
  // chosen.
  if (mode === leave) endSession(state, employee, shopId, reportId);
  const session = sessions(state).get(key);
  // This return stands before the put below, so a second user cannot take over a session that is
  // held.
  if (session && session.employeeId !== employee.employeeId) return [{ jsonPhoto: JSON.stringify(session) }];
  // The holder may begin again, which renews EditDate. Other modes only ask who holds the report.
  if (mode === begin) {
    sessions(state).put(key, {
      employeeId: employee.employeeId,
      TypeName: 'Nhân viên',
      FullName: employee.employeeName ?? '',
      EditDate: new Date(now()).toLocaleString('vi-VN', { timeZone: 'Asia/Ho_Chi_Minh' }),
      Mobile: employee.mobile ?? '',
    });
  }
  return [{ jsonPhoto: null }];
};

export const sharedDisplayRequests = [get('display/byshop', editSession)];
