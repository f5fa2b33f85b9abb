import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font } from '@/Themes/tokens';
import type { DayEntry } from './monthRows';

/** A free day is a pale grey; other days have the server's colour, which the legend explains. */
export const groundOf = ({ shift, color }: DayEntry, { grey, light }: Palette) =>
  shift ? color || light : `${grey}80`;

interface Props {
  day: DayEntry;
  heading: string;
  /** The shift. Undefined leaves the badge out. */
  badge?: string;
  /** The texts below the shift. */
  lines: (string | number | null)[];
}

/** What the cell of a day says. */
export function DayCell({ day, heading, badge, lines }: Props) {
  const colors = useColors();
  const color = readable(colors.dark, groundOf(day, colors));
  return (
    <>
      <AppText style={[styles.heading, { color }]} maxFontSizeMultiplier={1}>
        {heading}
      </AppText>
      {badge !== undefined && (
        <View>
          <Badge text={badge || ' '} color={colors.greydark} />
        </View>
      )}
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines keep their order
        <AppText key={index} style={[styles.line, { color }]} maxFontSizeMultiplier={1}>
          {line}
        </AppText>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: font.tiny, fontWeight: '700' },
  line: { fontSize: font.tiny },
});
