import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { device } from '@/platform/device';

/** The application's window as it was at the start. An iPad that was held sideways counts as upright. */
const { width, height } = Dimensions.get('window');
export const deviceWidth = Math.min(width, height);
export const deviceHeight = Math.max(width, height);

export const fontWeightBold = device.os === 'ios' ? '600' : '700';

/** `scale` is the height between the system's bars, divided by the window's height, or by its width on a tablet. */
const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};
const scale = (deviceHeight - top - bottom) / (device.isTablet ? deviceWidth : deviceHeight);

/** A font or icon size for this screen. */
export function scaleSize(size: number): number {
  const scaled = Math.round((size + 1) * scale);
  return Number.isFinite(scaled) ? scaled : 100;
}
