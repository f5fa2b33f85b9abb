import {
  ardwenApp,
  bellunApp,
  brannocApp,
  dravoApp,
  ferroxApp,
  glnApp,
  halbrinApp,
  kemblyApp,
  lumoraApp,
  myrroApp,
  nolwenApp,
  officeApp,
  velmarApp,
  zephApp,
} from '@/editions/config';
import { type Petals, ringOf } from './petals';

interface Look {
  animation: object;
  /** Part of the screen's height. */
  height: `${number}%`;
  loop: boolean;
}

const look = (petals: Petals, other: Partial<Look> = {}): Look => ({
  animation: ringOf(petals),
  height: '40%',
  loop: true,
  ...other,
});

const shared = () => look({ count: 5, width: 26, length: 50, distance: 48 });

/** The animation of each edition that has one of its own. */
const looks: Record<string, () => Look> = {
  [zephApp]: () => look({ count: 6, width: 20, length: 58, distance: 52 }),
  [lumoraApp]: () => look({ count: 12, width: 10, length: 40, distance: 62 }),
  [glnApp]: () => look({ count: 8, width: 30, length: 30, distance: 62 }),
  [ferroxApp]: () => look({ count: 4, width: 34, length: 56, distance: 48, lean: 45 }, { height: '20%' }),
  [nolwenApp]: shared,
  [kemblyApp]: shared,
  [dravoApp]: () => look({ count: 3, width: 40, length: 76, distance: 44 }),
  [brannocApp]: () => look({ count: 9, width: 14, length: 54, distance: 54, lean: 30 }),
  [velmarApp]: () => look({ count: 7, width: 24, length: 44, distance: 54 }),
  [ardwenApp]: () => look({ count: 6, width: 38, length: 38, distance: 50 }),
  [bellunApp]: () => look({ count: 10, width: 20, length: 20, distance: 66 }),
  [halbrinApp]: () => look({ count: 5, width: 18, length: 66, distance: 50, lean: 40 }),
  [myrroApp]: () => look({ count: 8, width: 16, length: 50, distance: 54, lean: 60 }),
  [officeApp]: () => {
    const petals = { count: 4, width: 44, length: 44, distance: 42 };
    return look(petals, { animation: ringOf(petals, 3), loop: false });
  },
};

const usual = () => look({ count: 8, width: 18, length: 46, distance: 56 });

export const lookOf = (edition: string) => (looks[edition] ?? usual)();
