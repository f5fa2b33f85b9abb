import { ScrollView, StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space, touch } from '@/Themes/tokens';
import type { summaryOf } from './models';

interface Summary extends ReturnType<typeof summaryOf> {
  /** Sends the report. Undefined once it is sent. */
  onSend?: () => unknown;
}

/** The counted models by category and in total, with the send button. */
function SummarySheet({ payload: { lines, total, onSend }, close }: SheetProps<Summary>) {
  const { surface } = useColors();
  const send = () => {
    close();
    void onSend?.();
  };
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>Kết quả</SheetTitle>
      {[...lines, { name: 'Tổng đã nhập', quantity: total }].map(({ name, quantity }) => (
        <View key={name} style={[styles.row, { borderColor: surface }]}>
          <AppText style={{ flex: 1 }}>{name}</AppText>
          <AppText style={styles.count}>{quantity}</AppText>
        </View>
      ))}
      {onSend && total > 0 && <Button title="Gửi báo cáo lên hệ thống" onPress={send} style={styles.button} />}
    </ScrollView>
  );
}

export const showSummary = registerSheet('sheetSummary', SummarySheet);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  row: { minHeight: touch, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  count: { fontWeight: '700' },
  button: { marginTop: space.l },
});
