import { volnaRule } from '../menuRules';
import { FunctionRows, type RowLook } from '../parts/FunctionRows';
import type { HomeState } from '../parts/home';

const look: RowLook = { ground: 'primary', ink: 'white', isRaised: true, line: 'surface' };

export const MenuHomeBellun = (home: HomeState) => <FunctionRows {...home} rule={volnaRule} look={look} />;
