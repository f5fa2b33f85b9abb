import FontAwesome from '@expo/vector-icons/FontAwesome';
import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useColors } from '@/core/state/store';

interface GlyphProps {
  name: string;
  size: number;
  color: string;
  style?: StyleProp<TextStyle>;
  solid?: boolean;
  'aria-hidden'?: boolean;
}

interface IconSet {
  Glyph: ComponentType<GlyphProps>;
  has: (name: string) => boolean;
}

const set = (glyphs: unknown): IconSet => {
  const names = (glyphs as { getRawGlyphMap: () => object }).getRawGlyphMap();
  return { Glyph: glyphs as ComponentType<GlyphProps>, has: (name) => name in names };
};

const fontAwesome5 = set(FontAwesome5);

/** Icon sets by the names that the server and the screens use. */
const sets: Record<string, IconSet> = {
  'font-awesome-5': fontAwesome5,
  'font-awesome': set(FontAwesome),
  ionicon: set(Ionicons),
  ionicons: set(Ionicons),
  material: set(MaterialIcons),
  'material-icons': set(MaterialIcons),
  'material-community': set(MaterialCommunityIcons),
};

interface Props {
  name: string;
  /** The icon set's name, "font-awesome-5" when none is given. */
  type?: string | null;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** An icon by the names of the server; an unknown name shows a plain square so that a row never looks broken. */
export function Icon({ name, type, size = 18, color, style }: Props) {
  const { dark } = useColors();
  if (!name) return null;
  const named = sets[type ?? ''] ?? fontAwesome5;
  const found = [named, fontAwesome5, ...Object.values(sets)].find((icons) => icons.has(name));
  const { Glyph } = found ?? fontAwesome5;
  return (
    <Glyph
      name={found ? name : 'square'}
      size={size}
      color={color ?? dark}
      solid={found === fontAwesome5}
      // A screen reader would try to say its letter; what it stands for is in the text or label beside it.
      aria-hidden
      style={style}
    />
  );
}
