import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  oosdefault: () => require('./OOSDefault').OOSDefault,
  summaryoos: () => require('./summary/SummaryGroup').SummaryGroup,
  summaryooslist: () => require('./summary/SummaryList').SummaryList,
  view_oosdetails: () => require('./summary/ScreenGroup').ScreenGroup,
};
