import { FunctionStrip } from '../parts/FunctionStrip';
import type { HomeState } from '../parts/home';

export const MenuFerrox = (home: HomeState) => <FunctionStrip {...home} firstColor={3} />;
