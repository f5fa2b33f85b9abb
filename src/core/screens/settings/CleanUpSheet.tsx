import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { Settings } from '@/core/session/settings';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { unitOf } from './sections';

type CleanUp = Settings['cleanDataPhoto'];

export const chooseCleanUp = registerSheet('actioncalendar', CleanUpSheet);

/** Asks how long photos stay on the phone. Each choice takes effect at once. */
function CleanUpSheet({ payload }: SheetProps<{ chosen: CleanUp; choose: (cleanUp: CleanUp) => void }>) {
  const { surface } = useColors();
  const [chosen, setChosen] = useState(payload.chosen);
  const choose = (part: Partial<CleanUp>) => {
    const next = { ...chosen, ...part };
    setChosen(next);
    payload.choose(next);
  };
  const line = <View style={[styles.line, { backgroundColor: surface }]} />;
  return (
    <View style={styles.sheet}>
      <SheetTitle>Thời gian giữ hình ảnh trên thiết bị</SheetTitle>
      {line}
      <View style={styles.choices}>
        <Pill text="Tháng" chosen={!chosen.isWeek} onPress={() => choose({ isWeek: false })} style={styles.choice} />
        <Pill text="Tuần" chosen={chosen.isWeek} onPress={() => choose({ isWeek: true })} style={styles.choice} />
      </View>
      {line}
      <View style={styles.choices}>
        {([1, 2, 3] as const).map((cleanFrom) => (
          <Pill
            key={cleanFrom}
            text={`${cleanFrom} ${unitOf(chosen)}`}
            chosen={chosen.cleanFrom === cleanFrom}
            onPress={() => choose({ cleanFrom })}
            style={styles.choice}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.xl, gap: space.l },
  line: { height: 1 },
  choices: { flexDirection: 'row', gap: space.s },
  choice: { flex: 1 },
});
