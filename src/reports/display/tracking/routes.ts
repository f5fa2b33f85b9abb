import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  trackingreport: () => require('./DisplayMain').DisplayMain,
  instoresharevelmar: () => require('./InstoreShareVelmar').InstoreShareVelmar,
  surveyresult: () => require('./survey/SurveyResultReport').SurveyResultReport,
  displaycombinezeph: () => require('./share/DisplayCombineZeph').DisplayCombineZeph,
  trackingdisplay: () => require('./counts/TrackingDisplayRosk').TrackingDisplayRosk,
  instoresharevolna: () => require('./counts/InstoreShareVolna').InstoreShareVolna,
};
