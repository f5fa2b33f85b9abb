import type { ViewStyle } from 'react-native';

export const snapSideways = { scrollSnapType: 'x mandatory' } as ViewStyle;
export const snapDown = { scrollSnapType: 'y mandatory' } as ViewStyle;
export const snapPage = { scrollSnapAlign: 'center', scrollSnapStop: 'always' } as ViewStyle;
export const snapRow = { scrollSnapAlign: 'center' } as ViewStyle;
