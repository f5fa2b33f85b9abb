import {
  ardwenApp,
  bellunApp,
  brannocApp,
  companyFooter,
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
import type { Palette } from '@/Themes/palettes';
import { type Rosette, rosetteAnimation } from './rosette';

const [company = ''] = companyFooter;

interface Look {
  animation: object;
  /** Part of the screen's height. */
  height: `${number}%`;
  loop: boolean;
  greeting: string | null;
  company: string;
  /** As the palette names them. */
  colors: Record<'ground' | 'name' | 'line', keyof Palette>;
}

const look = (rosette: Rosette, { speed = 1, ...other }: Partial<Look> & { speed?: number } = {}): Look => ({
  animation: rosetteAnimation(rosette, speed),
  height: '40%',
  loop: true,
  greeting: 'Welcome',
  company,
  colors: { ground: 'primary', name: 'white', line: 'white' },
  ...other,
});

const shared = () => look({ count: 5, width: 46, length: 84, distance: 42 });

/** The look of each edition that has one of its own. */
const looks: Record<string, () => Look> = {
  [zephApp]: () => look({ count: 6, width: 40, length: 92, distance: 40 }),
  [lumoraApp]: () => look({ count: 12, width: 22, length: 90, distance: 42 }),
  [glnApp]: () => look({ count: 8, width: 62, length: 62, distance: 36 }),
  [ferroxApp]: () => look({ count: 4, width: 70, length: 96, distance: 34 }, { height: '20%' }),
  [nolwenApp]: shared,
  [kemblyApp]: shared,
  [dravoApp]: () => look({ count: 3, width: 84, length: 84, distance: 34 }),
  [brannocApp]: () => look({ count: 9, width: 26, length: 88, distance: 44, lean: 24 }),
  [velmarApp]: () => look({ count: 7, width: 36, length: 80, distance: 44 }),
  [ardwenApp]: () => look({ count: 6, width: 70, length: 70, distance: 34 }),
  [bellunApp]: () => look({ count: 10, width: 50, length: 50, distance: 46 }),
  [halbrinApp]: () => look({ count: 5, width: 40, length: 92, distance: 42, lean: 36 }),
  [myrroApp]: () => look({ count: 8, width: 30, length: 84, distance: 44, lean: 45 }),
  [officeApp]: () =>
    look(
      { count: 4, width: 74, length: 74, distance: 32 },
      {
        speed: 3,
        loop: false,
        greeting: null,
        company: company.toUpperCase(),
        colors: { ground: 'light', name: 'accent', line: 'dark' },
      },
    ),
};

const usual = () => look({ count: 8, width: 34, length: 88, distance: 42 });

export const lookOf = (edition: string) => (looks[edition] ?? usual)();
