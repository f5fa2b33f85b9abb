import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  scorekpi: () => require('./scoring/ScoreKPI').ScoreKPI,
  scorekpiv2: () => require('./scoring/ScoreKPIV2').ScoreKPIV2,
  kpiresult: () => require('./received/KPIResult').KPIResult,
  incentive: () => require('./incentive/KPIIncentive').KPIIncentive,
  kpisummary: () => require('./calendar/KPISummary').KPISummary,
};
