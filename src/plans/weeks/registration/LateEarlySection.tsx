import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { shortestNote } from '@/core/format/validation';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { MinuteField } from '../MinuteField';
import type { SectionProps } from './PlanRowView';
import type { ShownRow } from './rows';
import { ManagerNote, Section } from './Section';
import { ShiftNote } from './ShiftNote';
import { statusOf } from './status';
import type { useWeek } from './useWeek';

/** Coming late and leaving early. */
const parts = {
  late: {
    title: 'Đi trễ',
    icon: 'hourglass-start',
    send: 'Gửi xin đi trễ',
    time: 'timeLate',
    note: 'noteLate',
    answer: 'supNoteLate',
  },
  earlier: {
    title: 'Về sớm',
    icon: 'hourglass-end',
    send: 'Gửi xin về sớm',
    time: 'timeEarlier',
    note: 'noteEarlier',
    answer: 'supNoteEarlier',
  },
} as const;
const requests = ['late', 'earlier'] as const;
type Part = (typeof requests)[number];

const minutesOf = (row: ShownRow, request: Part) => Number(row[parts[request].time]) || 0;

/** Asks to come late or to leave early. */
export const LateEarlySection = ({ row, week, ...section }: SectionProps) => (
  <Section
    title="Đi trễ, về sớm"
    statuses={requests.map((request) => ({
      icon: parts[request].icon,
      what: minutesOf(row, request) ? `${minutesOf(row, request)} phút:` : '',
      status: statusOf(row, request),
    }))}
    {...section}
  >
    {requests.map((request) => (
      <MinutesRequest key={request} request={request} row={row} week={week} />
    ))}
  </Section>
);

interface Props {
  request: Part;
  row: ShownRow;
  week: ReturnType<typeof useWeek>;
}

function MinutesRequest({ request, row, week }: Props) {
  const { title, send, time, note, answer } = parts[request];
  const minutes = minutesOf(row, request);
  const text = row[note] ?? '';
  return (
    <View style={styles.request}>
      <View style={styles.line}>
        <AppText style={styles.title}>{title}</AppText>
        <MinuteField
          name={time}
          label={title}
          value={minutes}
          isMarked={!minutes && !!text}
          onChange={(next) => week.edit(row, { [time]: next })}
        />
      </View>
      <ManagerNote text={row[answer]} />
      <ShiftNote
        name={note}
        label={`Lý do ${title.toLowerCase()}`}
        note={text}
        isMarked={(minutes > 0 || !!text) && text.length < shortestNote}
        onChange={(next) => week.edit(row, { [note]: next })}
      />
      <Button icon="paper-plane" title={send} onPress={() => week.handleSubmit(request, row)} />
    </View>
  );
}

const styles = StyleSheet.create({
  request: { gap: space.s, paddingBottom: space.s },
  // On a small phone, the field continues on the next line.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.m, rowGap: space.xs },
  title: { flexGrow: 1, fontSize: font.small, fontWeight: '600' },
});
