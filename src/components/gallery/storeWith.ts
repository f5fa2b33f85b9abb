import { configureStore } from '@reduxjs/toolkit';
import type { GAppState } from '@/core/state/types';
import { editionOf } from '@/editions/config/editions';
import { darkMode, lightMode } from '@/Themes/palettes';

/** The shared state as it is now, in the colours of any edition. */
export function storeWith(state: GAppState, dark: boolean, edition: string) {
  const { color, lightColor } = editionOf(edition);
  const appcolor = { ...(dark ? darkMode : lightMode), primary: color, accent: dark ? lightColor : color };
  const shown = { GAppState: { ...state, appcolor } };
  return configureStore({ reducer: () => shown, devTools: false });
}
