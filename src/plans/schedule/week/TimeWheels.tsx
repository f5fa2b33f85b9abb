import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Wheel } from '@/components/calendar/Wheel';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

/** "HH:mm". */
export interface Times {
  timeIn: string;
  timeOut: string;
}

interface Props {
  times: Times;
  onChange: (times: Times) => void;
}

const twoDigits = (count: number, step = 1) =>
  Array.from({ length: count }, (_, index) => String(index * step).padStart(2, '0'));
const hours = twoDigits(24);
const steps = twoDigits(12, 5);

/** Lets the user choose the start and the end of work in steps of five minutes. If one passes the other, both move. */
export function TimeWheels({ times: { timeIn, timeOut }, onChange }: Props) {
  // A time between two steps keeps its minute.
  const [minutes] = useState(() => [...new Set([...steps, timeIn.slice(3), timeOut.slice(3)])].sort());
  const come = (time: string) => onChange({ timeIn: time, timeOut: time > timeOut ? time : timeOut });
  const go = (time: string) => onChange({ timeIn: time < timeIn ? time : timeIn, timeOut: time });
  return (
    <View style={styles.times}>
      <TimeWheel name="vào" time={timeIn} minutes={minutes} onChange={come} />
      <TimeWheel name="ra" time={timeOut} minutes={minutes} onChange={go} />
    </View>
  );
}

interface WheelProps {
  name: string;
  time: string;
  minutes: string[];
  onChange: (time: string) => void;
}

function TimeWheel({ name, time, minutes, onChange }: WheelProps) {
  const [hour = '', minute = ''] = time.split(':');
  return (
    <View style={styles.time}>
      <AppText style={styles.name}>{`Giờ ${name}`}</AppText>
      <View style={styles.wheels}>
        <Wheel
          aside={1}
          label={`Giờ ${name}`}
          items={hours}
          index={hours.indexOf(hour)}
          onChange={(index) => onChange(`${hours[index]}:${minute}`)}
        />
        <Wheel
          aside={1}
          label={`Phút ${name}`}
          items={minutes}
          index={minutes.indexOf(minute)}
          onChange={(index) => onChange(`${hour}:${minutes[index]}`)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: space.l },
  time: { flex: 1, gap: space.s },
  name: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
  wheels: { flexDirection: 'row', gap: 2 },
});
