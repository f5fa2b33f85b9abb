import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  menuwork: () => require('./forms/MenuWork').MenuWork,
  screenone: () => require('./forms/ScreenOne').ScreenOne,
  traininglist: () => require('./courses/TrainingList').TrainingList,
  trainingaction: needing(['LinkTraining', 'LinkResult'], () => require('./courses/TrainingResults').TrainingResults),
  fieldcoaching: () => require('./store/FieldCoaching').FieldCoaching,
  exambyemployee: () => require('./quiz/ExamByEmployee').ExamByEmployee,
  fieldcoachingforemployee: () => require('./coaching/FieldCoachingForEmployee').FieldCoachingForEmployee,
};
