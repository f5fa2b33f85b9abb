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

const usual = 'font-awesome-5';

/** The fonts by the names that the server and the screens use. */
const fonts: Record<string, () => unknown> = {
  [usual]: () => FontAwesome5,
  'font-awesome': () => FontAwesome,
  ionicon: () => Ionicons,
  ionicons: () => Ionicons,
  material: () => MaterialIcons,
  'material-icons': () => MaterialIcons,
  'material-community': () => MaterialCommunityIcons,
};

const sets = new Map<string, IconSet>();

/** Each set has thousands of names, so it is read only when an icon is first looked for in it. */
function setOf(font: string): IconSet {
  const known = sets.get(font);
  if (known) return known;
  const glyphs = fonts[font]?.();
  const names = (glyphs as { getRawGlyphMap: () => object }).getRawGlyphMap();
  const set = { Glyph: glyphs as ComponentType<GlyphProps>, has: (name: string) => Object.hasOwn(names, name) };
  sets.set(font, set);
  return set;
}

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
  const named = type && Object.hasOwn(fonts, type) ? type : usual;
  const found = [named, usual, ...Object.keys(fonts)].find((font) => setOf(font).has(name));
  const { Glyph } = setOf(found ?? usual);
  return (
    <Glyph
      name={found ? name : 'square'}
      size={size}
      color={color ?? dark}
      solid={found === usual}
      // A screen reader would try to read the glyph. The text or label beside it says what it means.
      aria-hidden
      style={style}
    />
  );
}
