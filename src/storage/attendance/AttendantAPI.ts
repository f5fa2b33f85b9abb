import * as marks from './marks';
import * as places from './places';
import { GetOTSummary, StartStopWork } from './workDay';

/** The attendance functions for screens, except those that send photos. */
export const AttendantAPI = { ...marks, ...places, StartStopWork, GetOTSummary };
