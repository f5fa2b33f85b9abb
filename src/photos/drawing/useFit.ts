import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { Picture } from './picture';

/**
 * Fits a picture into an area, as large as possible. `frame` is its position in points, `scale` the points for each
 * pixel.
 */
export function useFit(picture: Picture | null | undefined) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const scale = picture ? Math.min(area.width / picture.width, area.height / picture.height) : 0;
  const [width, height] = [(picture?.width ?? 0) * scale, (picture?.height ?? 0) * scale];
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setArea(nativeEvent.layout),
    scale,
    frame: { left: (area.width - width) / 2, top: (area.height - height) / 2, width, height },
  };
}
