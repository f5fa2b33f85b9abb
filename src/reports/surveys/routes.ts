import type { Routes } from '@/core/navigation/navigation';
import { routes as adhoc } from './adhoc/routes';
import { routes as approach } from './approach/routes';
import { routes as marketVisit } from './marketVisit/routes';
import { routes as realtimeNumbers } from './numbers/routes';
import { routes as questionnaire } from './questionnaire/routes';

export const routes: Routes = {
  ...adhoc,
  ...approach,
  ...marketVisit,
  ...realtimeNumbers,
  ...questionnaire,
};
