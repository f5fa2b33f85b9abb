import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

interface Question {
  title: string;
  text: string;
  /** The text of the button that confirms. */
  yes: string;
  isDangerous?: boolean;
}

function AskSheet({ payload: { title, text, yes, isDangerous }, close }: SheetProps<Question, true>) {
  return (
    <View style={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <AppText style={styles.text}>{text}</AppText>
      <View style={styles.buttons}>
        <Button kind="quiet" title="Huỷ" onPress={() => close()} style={styles.button} />
        <Button
          kind={isDangerous ? 'danger' : 'primary'}
          title={yes}
          onPress={() => close(true)}
          style={styles.button}
        />
      </View>
    </View>
  );
}
const show = registerSheet('askBelow', AskSheet);

/** Asks at the bottom of the window, so that the photos stay in view. */
export const askBelow = async (question: Question) => (await show(question)) === true;

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  text: { textAlign: 'center', lineHeight: 22 },
  buttons: { flexDirection: 'row', gap: space.m, marginTop: space.xl },
  button: { flex: 1 },
});
