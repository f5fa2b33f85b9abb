import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import { statuses } from '../statuses';

export type StatusId = (typeof statuses)[number]['id'];

interface Props {
  chosen: StatusId;
  countOf: (id: StatusId) => number;
  onChoose: (id: StatusId) => void;
}

/** The requests by their status; all three fit a small phone. */
export function StatusTabs({ chosen, countOf, onChoose }: Props) {
  const { primary, surface, dark, white } = useColors();
  const { fill, letters } = filled(primary);
  return (
    <View role="tablist" style={styles.tabs}>
      {statuses.map(({ id, tabName }) => {
        const isChosen = id === chosen;
        return (
          <Press
            key={id}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(id)}
            style={[styles.tab, { backgroundColor: isChosen ? fill : surface }]}
          >
            <AppText style={[styles.name, { color: isChosen ? letters : dark }]}>{tabName}</AppText>
            <Badge text={countOf(id)} color={isChosen ? white : primary} />
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: space.s, paddingHorizontal: space.l, paddingVertical: space.m },
  tab: {
    minHeight: touch,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    padding: space.xs,
    borderRadius: radius.s,
  },
  name: { flexShrink: 1, fontSize: font.small, fontWeight: '700', textAlign: 'center' },
});
