import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { type TripKind, useTripKind } from '../model/kinds';
import * as homes from './homes';

const editions: Partial<Record<TripKind, ComponentType<ScreenProps>>> = {
  gln: homes.DEVHomeBusiessTRK,
  glnSR: homes.HomeBusinessTRK,
  glnSUP: homes.DEVHomeBusiessTRK,
  halbrin: homes.HomeBusinessHBN,
  tovrin: homes.HomeBusinessJWP,
  jorvek: homes.HomeBusinessJorvek,
  kembly: homes.HomeBusinessKembly,
  myrro: homes.HomeBusinessNRL,
  bellun: homes.HomeBusinessBellun,
  plx: homes.HomeBusinessGarvo,
  lumora: homes.HomeBusinessLumora,
  wendal: homes.HomeBusinessWendal,
};

/** Business trips, as the edition has them. */
export function HomeBusinessMenu(props: ScreenProps) {
  const Home = editions[useTripKind()] ?? homes.HomeBusiness;
  return <Home {...props} />;
}
