import { Image, StyleSheet } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { rosetteAnimation } from '@/core/screens/splash/rosette';
import { useColors } from '@/core/state/store';
import { company, edition } from '@/editions/config';

const animation = rosetteAnimation(edition.rosette);

interface Props {
  color?: string;
  size?: number;
}

/** The edition's own picture. */
export const Rosette = ({ color, size = 160 }: Props) => (
  <Animation source={animation} color={color} style={[styles.picture, { width: size, height: size }]} />
);

/** The maker's. */
export function Logo({ color, size = 88 }: Props) {
  const { accent } = useColors();
  return (
    <Image source={company.logo} tintColor={color ?? accent} style={[styles.picture, { width: size, height: size }]} />
  );
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
