import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import type { DocumentItem } from '@/storage/library/documents';
import { addressesOf } from './videos';

/** The picture of a video, or an icon if there is none. It fills its parent. */
export function VideoPicture({ video }: { video: DocumentItem }) {
  const { accent, surface } = useColors();
  const { picture } = addressesOf(video);
  if (picture) return <PhotoImage photoPath={picture} style={StyleSheet.absoluteFill} />;
  return (
    <View style={[StyleSheet.absoluteFill, styles.blank, { backgroundColor: surface }]}>
      <Icon name="play-circle" size={56} color={accent} style={{ opacity: 0.5 }} />
    </View>
  );
}

const styles = StyleSheet.create({ blank: { alignItems: 'center', justifyContent: 'center' } });
