import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GetUrl } from '@/core/request/addresses';
import { useColors } from '@/core/state/store';

interface Props {
  photo: string | null | undefined;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** An employee's photo in a circle. An icon is shown until it has loaded, or if there is none. */
export function Avatar({ photo, size, style }: Props) {
  const { light, dark } = useColors();
  const uri = GetUrl(photo);
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: light }, style]}>
      <Icon name="user" type="font-awesome" size={size * 0.45} color={dark} />
      {!!uri && <Image source={{ uri }} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 999, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
