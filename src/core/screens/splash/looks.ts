import { ardwenApp, company, ferroxApp, ofEdition, officeApp } from '@/editions/config';
import type { ByEdition } from '@/editions/config/editions';
import type { Palette } from '@/Themes/palettes';

interface Look {
  /** The height of the animation, as a part of the screen's. */
  height: `${number}%`;
  speed: number;
  loop: boolean;
  greeting: string;
  company: string;
  /** The names of the colours in the palette. */
  colors: Record<'ground' | 'name' | 'line', keyof Palette>;
}

const usual: Look = {
  height: '40%',
  speed: 1,
  loop: true,
  greeting: 'Welcome',
  company: company.legalName,
  colors: { ground: 'primary', name: 'white', line: 'white' },
};

/** Where the splash of an edition differs from the usual one. */
const looks: ByEdition<Partial<Look>> = {
  [ferroxApp]: { height: '20%' },
  [ardwenApp]: {
    height: '60%',
    greeting: 'Welcome,',
    colors: { ground: 'primary', name: 'dark', line: 'dark' },
  },
  [officeApp]: {
    speed: 3,
    loop: false,
    greeting: '',
    company: company.legalName.toUpperCase(),
    colors: { ground: 'light', name: 'accent', line: 'dark' },
  },
};

export const look = { ...usual, ...ofEdition(looks, {}) };
