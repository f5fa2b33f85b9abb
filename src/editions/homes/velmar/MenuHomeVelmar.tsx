import type { ReactElement } from 'react';
import { velmarRule } from '../menuRules';
import { FunctionRows, type RowLook } from '../parts/FunctionRows';
import type { HomeState } from '../parts/home';

const look: RowLook = { ground: 'homebackground', ink: 'dark', hasArrow: true, line: 'surface' };

export const MenuHomeVelmar = ({ ViewHeader, ...home }: HomeState & { ViewHeader: ReactElement }) => (
  <FunctionRows {...home} rule={velmarRule} look={look} head={ViewHeader} />
);
