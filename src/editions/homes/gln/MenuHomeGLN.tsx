import { glnRule } from '../menuRules';
import { FunctionRows, type RowLook } from '../parts/FunctionRows';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import type { HomeState } from '../parts/home';

const look: RowLook = { ground: 'info', ink: 'white', isSquare: true, hasArrow: true };

export const MenuHomeGLN = (home: HomeState) => (
  <>
    <FunctionsTitle />
    <FunctionRows {...home} rule={glnRule} look={look} />
  </>
);
