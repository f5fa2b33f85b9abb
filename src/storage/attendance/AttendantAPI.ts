import * as marks from './marks';
import * as places from './places';
import { GetOTSummary, StartStopWork } from './workDay';

/** Attendance functions for screens. */
export const AttendantAPI = { ...marks, ...places, StartStopWork, GetOTSummary };
