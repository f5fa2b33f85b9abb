import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { sentColors, sentOf, sentTexts } from './sent';

/** Tells on a photo what the server has of it. */
export function SentMark({ photo }: { photo: Partial<PhotoInfo> }) {
  const colors = useColors();
  const sent = sentOf(photo);
  const name = photo.fileUpload === 1 ? 'check-circle' : 'circle';
  return (
    <View role="img" aria-label={sentTexts[sent]} style={[styles.disc, { backgroundColor: colors.white }]}>
      <Icon type="font-awesome-5" name={name} size={16} color={colors[sentColors[sent]]} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
});
