import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import { factsOf, type StoreConfirmEntry, updatesOf } from './entry';

interface Props {
  entry: StoreConfirmEntry;
  /** The number of the entry and that of all entries, such as "3/10". */
  place: string;
  isOpen: boolean;
  onPress?: () => void;
  onDecide: (decision: 1 | -1) => void;
}

/** A store with the changes that were requested, and the buttons to confirm or reject them. */
export function EntryCard({ entry, place, isOpen, onPress, onDecide }: Props) {
  const { red, success, surface } = useColors();
  const updates = updatesOf(entry);
  return (
    <View style={styles.entry}>
      <Card onPress={onPress} style={styles.card}>
        <AppText style={styles.name}>{phrase`${place}. ${entry.shopCode} - ${entry.shopName}`}</AppText>
        <AppText style={styles.lines}>{factsOf(entry)}</AppText>
        <View style={[styles.divider, { backgroundColor: surface }]} />
        {!!updates && <AppText style={styles.lines}>{updates}</AppText>}
      </Card>
      <View style={styles.decisions}>
        <Decision
          title="Xác nhận"
          color={success}
          chosen={entry.isConfirm === 1}
          isOpen={isOpen}
          onPress={() => onDecide(1)}
        />
        <Decision
          title="Từ chối"
          color={red}
          chosen={entry.isConfirm === -1}
          isOpen={isOpen}
          onPress={() => onDecide(-1)}
        />
      </View>
    </View>
  );
}

interface DecisionProps {
  title: string;
  color: string;
  chosen: boolean;
  isOpen: boolean;
  onPress: () => void;
}

function Decision({ title, color, chosen, isOpen, onPress }: DecisionProps) {
  const { light } = useColors();
  const { fill, ink } = chosen ? filled(color) : { fill: light, ink: readable(color, light) };
  return (
    <Press
      aria-pressed={chosen}
      disabled={!isOpen}
      onPress={onPress}
      style={[styles.decision, { backgroundColor: fill, borderColor: color }]}
    >
      {chosen && <Icon name="check" size={14} color={ink} />}
      <AppText style={{ color: ink, fontWeight: '600' }}>{title}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  entry: { marginHorizontal: space.l, marginBottom: space.l, gap: space.s },
  card: { gap: space.xs },
  name: { fontWeight: '700' },
  lines: { fontSize: font.small },
  divider: { height: 1, marginVertical: space.xs },
  decisions: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
  decision: {
    minWidth: 110,
    minHeight: touch,
    flexDirection: 'row',
    gap: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.s,
  },
});
