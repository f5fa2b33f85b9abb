import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import type { Position } from '@/platform/location/types';
import { unknownPlace } from '@/storage/attendance/places';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { font, space } from '@/Themes/tokens';
import { DayButton } from './DayButton';
import type { DayWords } from './dayWords';
import type { DayCode } from './sendMark';

interface Props {
  info: WorkingInfo;
  words: DayWords;
  position: Position | undefined;
  /** The address of the position; "" until it is known. */
  address: string;
  busy: boolean;
  onMark: (code: DayCode) => void;
  /** More fields that are shown below the position before the day ends. */
  children?: ReactNode;
}

/** The state of the working day, and the button for its next step. */
export function DayState({ info, words, position, address, busy, onMark, children }: Props) {
  const { isStartAction, isEndAction, start, end } = info;
  const step = isStartAction ? words.end : words.start;
  return (
    <View style={styles.state}>
      {isStartAction && <Today />}
      {isStartAction && <Mark title="Thông tin điểm bắt đầu" mark={start} words={words} />}
      {isEndAction && <Mark title={words.ended} mark={end} words={words} />}
      {!isEndAction && (
        <>
          <AppText style={styles.hint}>{step.hint}</AppText>
          <DayButton label={step.label} size={220} busy={busy} onPress={() => onMark(isStartAction ? 'Z' : '1')} />
          {!isStartAction && <Today />}
          <Facts title="Thông tin">
            {`Ví trí hiện tại: ${address}`}
            {position && words.coordinates(position)}
          </Facts>
          {isStartAction && children}
        </>
      )}
    </View>
  );
}

const Today = () => <AppText style={styles.today}>{`Hôm nay ${dayjs().format('LLLL')}`}</AppText>;

interface MarkProps {
  title: string;
  mark: Partial<ShopInfo> | undefined;
  words: DayWords;
}

const Mark = ({ title, mark, words }: MarkProps) => (
  <Facts title={title}>{words.taken(mark?.timeIn, mark?.address || unknownPlace)}</Facts>
);

/** A heading with lines below it. */
function Facts({ title, children }: { title: string; children: (string | undefined)[] }) {
  const { accent, greylight } = useColors();
  return (
    <Card>
      <AppText role="heading" style={[styles.heading, { color: accent }]}>
        {title}
      </AppText>
      {children.map(
        (line) =>
          line && (
            <AppText key={line} style={[styles.line, { color: greylight }]}>
              {line}
            </AppText>
          ),
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  state: { gap: space.l, padding: space.l },
  hint: { fontSize: font.title, fontWeight: '600', textAlign: 'center' },
  today: { textAlign: 'center' },
  heading: { fontWeight: '700' },
  line: { fontSize: font.small },
});
