/*
 * Maps route names to functions that require a screen's module only when called, so that listing a
 * route loads no screen.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  reporttimesheet: () => require('./own/ReportTimeSheet').ReportTimeSheet,
  pgtimesheet: () => require('./month/PGTimeSheet').PGTimeSheet,
  suggesttimesheet: () => require('./corrections/AttendantIssue').AttendantIssue,
  confirmtimesheet: () => require('./corrections/ConfirmAttendantIssue').ConfirmAttendantIssue,
};
