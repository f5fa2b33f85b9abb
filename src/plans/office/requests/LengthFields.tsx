import { StyleSheet, View } from 'react-native';
import { Slider } from '@/components/form/Slider';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { type LengthEntry, type LengthRules, lengthText, longestOf } from './length';
import type { Fields } from './RequestForm';
import { RequestReason } from './RequestReason';
import { stepTime } from './timed';

interface Props extends Fields<LengthEntry> {
  rules: LengthRules;
}

/** How much later or earlier, and why. */
export function LengthFields({ rules, entry, edit, detail, isOpen }: Props) {
  const { greylight } = useColors();
  const longest = longestOf(detail);
  const change = (minutes: number) => edit({ minutes });
  return (
    <>
      <View style={styles.length}>
        <AppText style={styles.chosen}>{lengthText(entry.minutes)}</AppText>
        <View style={styles.line}>
          {longest > 0 && (
            <Slider
              label="Thời gian"
              value={entry.minutes}
              maximum={longest}
              step={stepTime}
              meaning={lengthText(entry.minutes)}
              onChange={change}
              onMove={change}
            />
          )}
        </View>
        <AppText style={[styles.end, { color: greylight }]}>{`${Number(((longest || 60) / 60).toFixed(2))}H`}</AppText>
      </View>
      <RequestReason title={rules.noteTitle} note={entry.note} edit={edit} isOpen={isOpen} />
    </>
  );
}

const styles = StyleSheet.create({
  length: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  // As wide as the longest text, so that the slider does not move under the finger.
  chosen: { width: 92, fontWeight: '600' },
  line: { flex: 1 },
  end: { fontSize: font.small },
});
