import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { type TripKind, useTripKind } from '../model/kinds';
import {
  type HomeEdition,
  limited,
  limitedByProvinces,
  openMonth,
  reopened,
  reopenedByProvinces,
  standard,
} from './rules';
import { TripHome } from './TripHome';

const home = (edition: HomeEdition) => (props: ScreenProps) => <TripHome {...props} edition={edition} />;

export const HomeBusiness = home(standard);
export const HomeBusinessTRK = home(limited);
export const DEVHomeBusiessTRK = home(openMonth);
export const HomeBusinessHBN = HomeBusinessTRK;
export const HomeBusinessJWP = home(limitedByProvinces);
export const HomeBusinessJorvek = HomeBusinessTRK;
export const HomeBusinessKembly = HomeBusinessTRK;
export const HomeBusinessNRL = HomeBusinessTRK;
export const HomeBusinessBellun = home(reopened);
export const HomeBusinessGarvo = home(reopenedByProvinces);
export const HomeBusinessLumora = HomeBusinessTRK;
export const HomeBusinessWendal = HomeBusinessTRK;

const homes: Partial<Record<TripKind, ComponentType<ScreenProps>>> = {
  gln: DEVHomeBusiessTRK,
  glnSR: HomeBusinessTRK,
  glnSUP: DEVHomeBusiessTRK,
  halbrin: HomeBusinessHBN,
  tovrin: HomeBusinessJWP,
  jorvek: HomeBusinessJorvek,
  kembly: HomeBusinessKembly,
  myrro: HomeBusinessNRL,
  bellun: HomeBusinessBellun,
  plx: HomeBusinessGarvo,
  lumora: HomeBusinessLumora,
  wendal: HomeBusinessWendal,
};

/** The screen of business trips, in the variant for this edition and role. */
export function HomeBusinessMenu(props: ScreenProps) {
  const Home = homes[useTripKind()] ?? HomeBusiness;
  return <Home {...props} />;
}
