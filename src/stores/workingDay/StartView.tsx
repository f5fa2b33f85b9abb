import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { StatusIcons } from '@/core/view/StatusIcons';
import { DayState } from './DayState';
import { listWords } from './dayWords';
import { type ListDay, useListDay } from './useListDay';

/** Replaces the store list until the day has started. A tap anywhere starts it. */
export function StartView({ onBack, ...day }: ListDay & { onBack?: () => void }) {
  const { backgroundContent } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const { address, busy, mark } = useListDay(day);
  return (
    <ScrollView
      style={{ backgroundColor: backgroundContent }}
      contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <StatusIcons ground={backgroundContent} />
      <Pressable accessible={false} disabled={busy} onPress={() => mark('1')} style={styles.area}>
        <DayState
          info={day.info}
          words={listWords}
          position={day.position}
          address={address}
          busy={busy}
          onMark={mark}
        />
      </Pressable>
      {onBack && <Button title={listWords.back} kind="plain" onPress={onBack} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  area: { flex: 1, justifyContent: 'center' },
});
