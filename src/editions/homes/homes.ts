import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';

type Home = ComponentType<ScreenProps>;

const genericHome = (): Home => require('@/core/screens/home/Home').Home;

/** The home of each edition that has one of its own, by the edition's code: `[zephApp]: () => require('./HomeZeph').HomeZeph`. */
const homes: Record<string, () => Home> = {};

export const homeOf = (edition: string): Home => (homes[edition] ?? genericHome)();
