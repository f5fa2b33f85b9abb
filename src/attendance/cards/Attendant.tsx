import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { LoadingView } from '@/components/loading/LoadingView';
import { ConvertDateFromInt } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { radius, space } from '@/Themes/tokens';
import { useCardSize } from './card';
import { MarkCard } from './MarkCard';
import { NextCard } from './NextCard';
import { resend } from './resend';
import { useAccess } from './useAccess';
import { useMarks } from './useMarks';
import { type AskNote, useNextMark } from './useNextMark';

interface Props {
  navigation: Navigation;
  /** Asks for a reason; it comes back in the event "CAMERA_NOTE". */
  noteAttendant: AskNote;
}

/** The attendance marks of the current visit, and the way to the next one. */
export function Attendant({ navigation, noteAttendant }: Props) {
  const colors = useColors();
  const { height } = useCardSize();
  const workStatus = useAppState((state) => state.workinfo.workStatus);
  const { day, marks, next } = useMarks();
  const { busy, take } = useNextMark(navigation, marks ?? [], noteAttendant);
  const [isSending, send] = useBusy();
  const strip = useRef<ScrollViewInstance>(null);
  useAccess();

  return (
    <View style={[styles.strip, { minHeight: height }]}>
      {marks && !marks.length && next === undefined ? (
        <AppText style={[styles.none, { color: colors.danger }]}>
          Ngày {ConvertDateFromInt(day, 'YYYYMMDD', 'dddd D MMMM YYYY')} bạn không chấm công
        </AppText>
      ) : (
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          onContentSizeChange={() => strip.current?.scrollToEnd()}
        >
          {marks?.map((mark, index) => (
            <MarkCard
              key={mark.id}
              mark={mark}
              onOpen={() => void viewPhotos(marks, index)}
              onResend={() => send(() => resend(mark, workStatus))}
            />
          ))}
          {next !== undefined && <NextCard markIndex={next} busy={busy} onPress={() => take(next)} />}
        </ScrollView>
      )}
      <View style={styles.busy} pointerEvents="none">
        <LoadingView isLoading={isSending} styles={[styles.note, { backgroundColor: colors.light }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { justifyContent: 'center' },
  cards: { flexGrow: 1, justifyContent: 'center', gap: space.m, paddingHorizontal: space.l },
  none: { fontWeight: '600', textAlign: 'center', padding: space.l },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  note: { borderRadius: radius.m, padding: space.l, maxWidth: 240 },
});
