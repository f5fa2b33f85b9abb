import { Image, StyleSheet } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { rosetteAnimation } from '@/core/screens/splash/rosette';
import { useColors } from '@/core/state/store';
import { company, edition } from '@/editions/config';
import { deviceHeight } from '@/Themes/sizes';

const animation = rosetteAnimation(edition.rosette);

/** Makes pictures smaller on a low screen, so that the button below the fields is in view. */
const square = (size: number) => {
  const side = size * Math.min(1, deviceHeight / 844);
  return { width: side, height: side };
};

interface Props {
  color?: string;
  /** The size on a phone of usual height. */
  size?: number;
}

/** The edition's own picture. */
export const Rosette = ({ color, size = 160 }: Props) => (
  <Animation source={animation} color={color} style={[styles.picture, square(size)]} />
);

/** The logo of the application's maker. */
export function Logo({ color, size = 88 }: Props) {
  const { accent } = useColors();
  return <Image source={company.logo} tintColor={color ?? accent} style={[styles.picture, square(size)]} />;
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
