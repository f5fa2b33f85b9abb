import { useAppState } from '@/core/state/store';
import {
  bellunApp,
  glnApp,
  halbrinApp,
  jorvekApp,
  kemblyApp,
  lumoraApp,
  myrroApp,
  nolwenApp,
  ofEdition,
  plxApp,
  ravenelApp,
  tovrinApp,
  wendalApp,
} from '@/editions/config';

const kinds = {
  [glnApp]: 'gln',
  [halbrinApp]: 'halbrin',
  [tovrinApp]: 'tovrin',
  [jorvekApp]: 'jorvek',
  [kemblyApp]: 'kembly',
  [myrroApp]: 'myrro',
  [bellunApp]: 'bellun',
  [plxApp]: 'plx',
  [lumoraApp]: 'lumora',
  [wendalApp]: 'wendal',
  [nolwenApp]: 'nolwen',
  [ravenelApp]: 'ravenel',
} as const;

/** Whose rules a trip follows: those of an edition, and in one of them of the employee's group. */
export type TripKind = (typeof kinds)[keyof typeof kinds] | 'default' | 'glnSR' | 'glnSUP';

const groups: Record<string, TripKind> = { SR: 'glnSR', SUP: 'glnSUP' };

function tripKind(groupType: string | undefined, edition = ofEdition<TripKind>(kinds, 'default')): TripKind {
  return edition === 'gln' ? (groups[groupType ?? ''] ?? 'gln') : edition;
}

export const useTripKind = () => tripKind(useAppState((state) => state.userinfo.groupType));
