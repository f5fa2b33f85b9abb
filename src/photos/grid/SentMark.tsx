import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { sentColors, sentOf, sentTexts } from './sent';

/** Shows on a photo what the server has of it: a check if it has the file, otherwise a ring. */
export function SentMark({ photo }: { photo: Partial<PhotoInfo> }) {
  const colors = useColors();
  const sent = sentOf(photo);
  const color = colors[sentColors[sent]];
  return (
    <View role="img" aria-label={sentTexts[sent]} style={[styles.disc, { backgroundColor: colors.white }]}>
      {photo.fileUpload === 1 ? (
        <Icon name="check-circle" size={18} color={color} />
      ) : (
        <View style={[styles.ring, { borderColor: color }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 16, height: 16, borderRadius: 8, borderWidth: 3 },
});
