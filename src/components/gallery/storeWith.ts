import { configureStore } from '@reduxjs/toolkit';
import { today } from '@/core/format/dates';
import type { GAppState } from '@/core/state/types';
import { editionOf } from '@/editions/config/editions';
import { darkMode, lightMode } from '@/Themes/palettes';

const store = { shopId: 1, shopCode: 'CH00001', shopName: 'Điện máy Minh Anh 1', auditDate: today() };

/** For components that belong to a report of a visit. */
const visit = { shopinfo: store, workinfo: { ...store, workId: 1, workDate: today() }, kpiinfo: { id: 9999 } };

/** A Redux store with the current state, but at a sample visit and in the colours of the given edition. */
export function storeWith(state: GAppState, dark: boolean, edition: string) {
  const { color, lightColor } = editionOf(edition);
  const appcolor = { ...(dark ? darkMode : lightMode), primary: color, accent: dark ? lightColor : color };
  const shown = { GAppState: { ...state, ...visit, appcolor } };
  return configureStore({ reducer: () => shown, devTools: false });
}
