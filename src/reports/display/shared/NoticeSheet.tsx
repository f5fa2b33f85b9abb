import { ScrollView, StyleSheet, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { Notice } from './notices';

function NoticeSheet({ payload: { before = [], lines, answers }, close }: SheetProps<Notice, string>) {
  const { danger, light } = useColors();
  const line = (text: string) => (
    <AppText key={text} style={styles.line}>
      {text}
    </AppText>
  );
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      {before.map(line)}
      <AppText role="heading" style={[styles.title, { color: readable(danger, light) }]}>
        Lưu ý
      </AppText>
      {lines.map(line)}
      <View style={styles.answers}>
        {answers.map((answer, index) => (
          <Button
            key={answer}
            title={answer}
            kind={index === answers.length - 1 ? 'primary' : 'quiet'}
            onPress={() => close(answer)}
            style={{ flex: 1 }}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/** Returns the title of the pressed button, or undefined if the sheet was closed without one. */
export const showNotice = registerSheet('sheet_editdisplay', NoticeSheet);

const styles = StyleSheet.create({
  sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  line: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: space.m, paddingTop: space.s },
});
