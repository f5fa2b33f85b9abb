import type { ViewStyle } from 'react-native';

// The phone's scroll views snap by `snapToInterval` and `snapToOffsets`; a browser does it by these styles.
export const snapSideways: ViewStyle = {};
export const snapDown: ViewStyle = {};
export const snapPage: ViewStyle = {};
export const snapRow: ViewStyle = {};
