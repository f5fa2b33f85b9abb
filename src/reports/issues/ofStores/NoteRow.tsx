import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { IssueNote } from '@/storage/issues/ofStores/issues';
import { font, space, touch } from '@/Themes/tokens';
import { IssuePhotos } from './IssuePhotos';
import { answersOf, photosIn, sinceThen } from './issue';

interface RowProps {
  name?: string;
  text: string;
  photos: unknown;
  date: string;
  /** The state that the note gave the issue. */
  status?: string;
  isAnswer?: boolean;
  onAnswer: () => void;
}

function Written({ name, text, photos, date, status, isAnswer, onAnswer }: RowProps) {
  const { accent, greylight } = useColors();
  return (
    <View style={[styles.row, isAnswer && styles.answer]}>
      <Icon name="user-circle" size={isAnswer ? 20 : 28} color={accent} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{name}</AppText>
        <AppText>{text}</AppText>
        <IssuePhotos photos={photosIn(photos)} size={styles.photo} isLine />
        <View style={styles.line}>
          <AppText style={[styles.small, { color: greylight }]}>{sinceThen(date)}</AppText>
          <Button kind="plain" title="Phản hồi" onPress={onAnswer} style={styles.reply} />
          {status !== undefined && <AppText style={styles.small}>{`  | ${status}`}</AppText>}
        </View>
      </View>
    </View>
  );
}

interface Props {
  note: IssueNote;
  status: string;
  onAnswer: () => void;
}

const isShown = ({ status }: { status: number }) => status === 1;

/** A note with the answers to it. */
export const NoteRow = ({ note, status, onAnswer }: Props) => (
  <>
    <Written
      name={note.employeeName}
      text={note.noteContent}
      photos={note.imageComment}
      date={note.noteDate}
      status={status}
      onAnswer={onAnswer}
    />
    {answersOf(note)
      .filter(isShown)
      .map((answer) => (
        <Written
          key={answer.guiidAnswer}
          isAnswer
          name={answer.employeeName}
          text={answer.answerContent}
          photos={answer.imageAnswer}
          date={answer.answerDate}
          onAnswer={onAnswer}
        />
      ))}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  answer: { marginLeft: space.xxl },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
  photo: { width: 50, height: 50 },
  line: { flexDirection: 'row', alignItems: 'center' },
  reply: { minHeight: touch, paddingHorizontal: space.s },
  small: { flexShrink: 1, fontSize: font.small },
});
