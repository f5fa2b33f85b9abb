import { device } from '@/platform/device';

/** For `viewport`: iPhones zoom a page whatever the view says. */
export const noZoom =
  device.os === 'ios' ? 'width=device-width, initial-scale=0, maximum-scale=0, user-scalable=0' : undefined;
