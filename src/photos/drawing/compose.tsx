import { type ReactNode, useRef } from 'react';
import { Image, PixelRatio, StyleSheet, View, type ViewInstance } from 'react-native';
import Svg from 'react-native-svg';
import { pushOverlay } from '@/core/overlay/overlay';
import { flatten } from './flatten';
import type { Picture } from './picture';

/**
 * Draws SVG on a picture, in the picture's pixels. Returns the address of a JPEG of the same size, for image views and
 * `files.keep`.
 */
export function compose(picture: Picture, drawing: ReactNode, quality = 0.85): Promise<string> {
  return new Promise((resolve, reject) => {
    const end = (outcome: Promise<string>) => outcome.then(resolve, reject).finally(remove);
    const remove = pushOverlay(
      <Unseen
        picture={picture}
        onReady={(view) => end(flatten(view, picture, quality))}
        onError={() => end(Promise.reject(new Error('Không đọc được hình ảnh')))}
      >
        {drawing}
      </Unseen>,
      // The user sees nothing of this, and may be typing.
      { keepsKeyboard: true, onGone: () => reject(new Error('Màn hình đã đóng')) },
    );
  });
}

interface Props {
  picture: Picture;
  onReady: (view: ViewInstance) => void;
  onError: () => void;
  children: ReactNode;
}

/** Rendered outside the window, in the size at which a snapshot has exactly the pixels of the picture. */
function Unseen({ picture: { uri, width, height }, onReady, onError, children }: Props) {
  const view = useRef<ViewInstance>(null);
  const size = { width: width / PixelRatio.get(), height: height / PixelRatio.get() };
  return (
    <View ref={view} collapsable={false} pointerEvents="none" aria-hidden style={[styles.unseen, size]}>
      <Image
        source={{ uri }}
        fadeDuration={0}
        style={size}
        onLoad={() => view.current && onReady(view.current)}
        onError={onError}
      />
      <Svg style={[StyleSheet.absoluteFill]} {...size} viewBox={`0 0 ${width} ${height}`}>
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', left: -9999, top: 0 } });
