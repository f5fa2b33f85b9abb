import * as marks from './marks';
import * as places from './places';
import { GetOTSummary, StartStopWork } from './workDay';

/** What screens ask and tell about attendance, beside the camera. */
export const AttendantAPI = { ...marks, ...places, StartStopWork, GetOTSummary };
