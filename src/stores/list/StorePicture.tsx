import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { PhotoImage } from '@/photos/grid/PhotoImage';

interface Props {
  imageUrl: string | null | undefined;
  style: StyleProp<ViewStyle & ImageStyle>;
}

/** The picture of a store, or an icon if there is none. */
export function StorePicture({ imageUrl, style }: Props) {
  const { surface, placeholderText } = useColors();
  if (imageUrl) return <PhotoImage photoPath={imageUrl} style={style} />;
  return (
    <View style={[styles.none, { backgroundColor: surface }, style]}>
      <Icon name="store" size={30} color={placeholderText} />
    </View>
  );
}

const styles = StyleSheet.create({ none: { alignItems: 'center', justifyContent: 'center' } });
