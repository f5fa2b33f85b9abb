import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { Slider } from '@/components/form/Slider';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { timeOf } from './clock';
import type { Fields } from './RequestForm';
import { RequestReason } from './RequestReason';
import { choose, isSame, stepTime, type TimedEntry, type TimedRules } from './timed';

interface Props extends Fields<TimedEntry> {
  rules: TimedRules;
}

/** What is asked for, from when to when, and why. */
export function TimedFields({ rules, entry, edit, detail, isOpen }: Props) {
  const { choice, from, to, range, note } = entry;
  return (
    <>
      <View style={styles.choices}>
        {rules.choicesOf(detail).map((one) => (
          <Pill
            key={`${one.code} ${one.name}`}
            text={one.name}
            chosen={isSame(one, choice)}
            onPress={() => edit(choose(entry, one))}
          />
        ))}
      </View>
      {rules.isTimed(entry) && (
        <View>
          <AppText style={styles.times}>{`Thời gian: Từ ${timeOf(from)} - Đến ${timeOf(to)}`}</AppText>
          <TimeSlider
            label="Từ"
            value={from}
            ends={[range.sliderFromMin, range.sliderFromMax]}
            bounds={[range.fromMinValue, range.fromMaxValue]}
            onChange={(minutes) => edit({ from: minutes })}
          />
          <TimeSlider
            label="Đến"
            value={to}
            ends={[range.sliderToMin, range.sliderToMax]}
            bounds={[range.toMinValue, range.toMaxValue]}
            onChange={(minutes) => edit({ to: minutes })}
          />
        </View>
      )}
      <RequestReason title={rules.noteTitle} note={note} edit={edit} isOpen={isOpen} />
    </>
  );
}

interface TimeProps {
  label: string;
  value: number;
  /** The texts for the bounds. */
  ends: readonly [string, string];
  bounds: readonly [number, number];
  onChange: (minutes: number) => void;
}

function TimeSlider({ label, value, ends, bounds, onChange }: TimeProps) {
  const { greylight } = useColors();
  const end = [styles.end, { color: greylight }];
  return (
    <View style={styles.slider}>
      <AppText style={end}>{ends[0]}</AppText>
      <View style={styles.line}>
        <Slider
          label={label}
          value={value}
          minimum={Number(bounds[0])}
          maximum={Number(bounds[1])}
          step={stepTime}
          meaning={timeOf(value)}
          onChange={onChange}
          onMove={onChange}
        />
      </View>
      <AppText style={end}>{ends[1]}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s },
  times: { fontWeight: '600' },
  slider: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  end: { fontSize: font.small },
  line: { flex: 1 },
});
