import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { demoApp, jothaApp, tovrinApp } from '@/editions/config';

type Home = ComponentType<ScreenProps>;

const genericHome = (): Home => require('@/core/screens/home/Home').Home;

/** The home of each edition that has one of its own. */
const homes: Record<string, () => Home> = {
  [tovrinApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
  [demoApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
  [jothaApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
};

export const homeOf = (edition: string): Home => (homes[edition] ?? genericHome)();
