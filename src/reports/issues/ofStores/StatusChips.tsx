import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ChipBar } from '@/components/chips/ChipBar';
import { Icon } from '@/components/icon/Icon';
import { Press } from '@/core/view/Press';
import { touch } from '@/Themes/tokens';
import type { IssueStatusTab } from './issue';

interface Props {
  statuses: readonly (IssueStatusTab & { count?: number })[];
  status: IssueStatusTab;
  onChoose: (id: number) => void;
}

/** The states that issues can have. The user can hide all but the chosen one. */
export function StatusChips({ statuses, status, onChoose }: Props) {
  const [isOpen, setOpen] = useState(true);
  const shown = isOpen ? statuses : statuses.filter(({ id }) => id === status.id);
  return (
    <View style={styles.row}>
      <Animated.View key={String(isOpen)} entering={FadeIn} style={styles.chips}>
        <ChipBar
          chips={shown.map(({ id, nameVN, count }) => ({ id, name: nameVN, count }))}
          chosen={[status.id]}
          onPress={({ id }) => onChoose(id)}
        />
      </Animated.View>
      <Press
        aria-label={isOpen ? 'Thu gọn' : 'Xem tất cả'}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.caret}
      >
        <Icon name={isOpen ? 'caret-left' : 'caret-right'} size={20} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  chips: { flex: 1 },
  caret: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
