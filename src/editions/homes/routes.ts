/*
 * Maps the home's route to a function that loads its module when called.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  HomePageMain: () => require('./HomePageMain').HomePageMain,
};
