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

/** Whose rules apply to trips: those of the edition, and in one edition also those of the employee's group. */
export type TripKind = (typeof kinds)[keyof typeof kinds] | 'default' | 'glnSR' | 'glnSUP';

const groups: Record<string, TripKind> = { SR: 'glnSR', SUP: 'glnSUP' };

export function useTripKind(): TripKind {
  const groupType = useAppState((state) => state.userinfo.groupType) ?? '';
  const kind = ofEdition<TripKind>(kinds, 'default');
  return kind === 'gln' ? (groups[groupType] ?? kind) : kind;
}
