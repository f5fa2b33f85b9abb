import type { Orientation } from './types';

export const fakeScreen = { orientation: 'portrait' as Orientation };

export async function turnScreen(to: Orientation) {
  fakeScreen.orientation = to;
}
