import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { radius, space } from '@/Themes/tokens';
import { StorePicture } from './StorePicture';

interface Props {
  imageUrl: string | null | undefined;
  /** The size of the picture. */
  style: ViewStyle;
  children: ReactNode;
}

/** The picture of a store, with texts on its lower edge. */
export function CaptionedPicture({ imageUrl, style, children }: Props) {
  const { surface } = useColors();
  return (
    <View style={[styles.picture, { backgroundColor: surface }, style]}>
      <StorePicture imageUrl={imageUrl} style={[StyleSheet.absoluteFill, !imageUrl && styles.sign]} />
      <View style={styles.band}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: surface, opacity: 0.9 }]} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { justifyContent: 'flex-end', borderRadius: radius.l, overflow: 'hidden' },
  // The icon for a missing picture is above the texts.
  sign: { bottom: '55%' },
  band: { padding: space.m, gap: 2 },
});
