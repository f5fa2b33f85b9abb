/*
 * Shows the menu as a `FunctionStrip`, passing the home state on unchanged.
 */
import { FunctionStrip } from '../parts/FunctionStrip';
import type { HomeState } from '../parts/home';

export const MenuLumora = (home: HomeState) => <FunctionStrip {...home} />;
