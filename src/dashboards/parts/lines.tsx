import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListRow } from '@/components/view/ListRow';
import { isValid } from '@/core/format/numbers';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled, readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from './FigureTable';

interface FigureLineProps {
  text: Cell;
  figure: Cell | false;
  isAlarming?: boolean;
}

/** A name and its figure. */
export function FigureLine({ text, figure, isAlarming }: FigureLineProps) {
  const { red, dark, light } = useColors();
  const color = isAlarming ? readable(red, light) : dark;
  return (
    <ListRow>
      <AppText style={[styles.name, { color }]}>{text}</AppText>
      <AppText style={[styles.figure, { color }]}>{figure}</AppText>
    </ListRow>
  );
}

interface NotedLineProps {
  figure?: Cell;
  /** One below the other. False is left out, so `condition && text` can be used. */
  texts: readonly (string | false)[];
  /** At the end of the line. */
  children?: ReactNode;
}

/** A line of texts, with the most important figure in front of them. */
export function NotedLine({ figure, texts, children }: NotedLineProps) {
  const { primary } = useColors();
  const { fill, ink } = filled(primary);
  return (
    <ListRow>
      {isValid(figure) && (
        <View style={[styles.badge, { backgroundColor: fill }]}>
          <AppText style={{ color: ink, fontWeight: '700' }}>{figure}</AppText>
        </View>
      )}
      <View style={styles.texts}>{texts.map((text) => !!text && <AppText key={text}>{text}</AppText>)}</View>
      {children}
    </ListRow>
  );
}

const badge = 40;
const styles = StyleSheet.create({
  name: { flex: 1, fontSize: font.small },
  figure: { fontSize: font.small, fontWeight: '700', textAlign: 'right' },
  badge: {
    minWidth: badge,
    height: badge,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: space.xs },
});
