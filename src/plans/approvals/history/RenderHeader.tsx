import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { type Kind, kinds } from './kinds';

interface Props {
  selected: Kind;
  onSelectItem: (kind: Kind) => void;
}

/** The kinds of requests side by side. */
export function RenderHeader({ selected, onSelectItem }: Props) {
  const { primary, dark, light, grayLight } = useColors();
  const chosen = filled(primary);
  return (
    <View role="radiogroup" style={styles.row}>
      {(Object.keys(kinds) as Kind[]).map((kind) => {
        const { fill, ink: color } = kind === selected ? chosen : { fill: light, ink: dark };
        return (
          <Press
            key={kind}
            role="radio"
            aria-checked={kind === selected}
            onPress={() => onSelectItem(kind)}
            style={[styles.tile, { backgroundColor: fill, borderColor: kind === selected ? fill : grayLight }]}
          >
            <Icon name={kinds[kind].icon} size={20} color={color} />
            <AppText style={[styles.title, { color }]}>{kinds[kind].title}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s, padding: space.m },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: space.xs,
    paddingVertical: space.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  title: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
});
