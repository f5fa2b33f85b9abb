import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { Settings } from '@/core/session/settings';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { radius, space, touch } from '@/Themes/tokens';
import { unitOf } from './sections';

type CleanUp = Settings['cleanDataPhoto'];

export const cleanUpSheet = 'actioncalendar';

registerSheet(cleanUpSheet, CleanUpSheet);

/** How long photos stay on the phone; each choice counts at once. */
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
        <Choice text="Tháng" isChosen={!chosen.isWeek} onPress={() => choose({ isWeek: false })} />
        <Choice text="Tuần" isChosen={chosen.isWeek} onPress={() => choose({ isWeek: true })} />
      </View>
      {line}
      <View style={styles.choices}>
        {([1, 2, 3] as const).map((cleanFrom) => (
          <Choice
            key={cleanFrom}
            text={`${cleanFrom} ${unitOf(chosen)}`}
            isChosen={chosen.cleanFrom === cleanFrom}
            onPress={() => choose({ cleanFrom })}
          />
        ))}
      </View>
    </View>
  );
}

function Choice({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) {
  const { primary, surface, dark } = useColors();
  const { fill, letters } = isChosen ? filled(primary) : { fill: surface, letters: dark };
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.choice, { backgroundColor: fill }, pressed && { opacity: 0.7 }]}
    >
      <AppText style={{ color: letters, fontWeight: '600' }}>{text}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.xl, gap: space.l },
  line: { height: 1 },
  choices: { flexDirection: 'row', gap: space.s },
  choice: { flex: 1, minHeight: touch, alignItems: 'center', justifyContent: 'center', borderRadius: radius.m },
});
