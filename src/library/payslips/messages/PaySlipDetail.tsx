import { StyleSheet, View } from 'react-native';
import type { MessageRow } from '@/core/messages/store';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessagePage } from '@/core/screens/messages/MessagePage';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { rowsOf } from './body';

export const PaySlipDetail = ({ navigation, route: { params } }: ScreenProps<MessageRow>) => (
  <MessagePage
    navigation={navigation}
    message={params}
    heading={params.title || 'Chi tiết lương'}
    renderBody={(body) => <Table body={body} />}
  />
);

function Table({ body }: { body: string }) {
  const { surface } = useColors();
  return (
    <View>
      {rowsOf(body).map(({ label, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a text never move
        <View key={index} style={[styles.row, { borderColor: surface }]}>
          <AppText style={[styles.text, styles.label]}>{label}</AppText>
          <AppText style={[styles.text, styles.value]}>{value}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, paddingVertical: space.s, borderBottomWidth: 1 },
  text: { fontSize: font.small, fontWeight: '500' },
  label: { flex: 1 },
  value: { maxWidth: '50%', textAlign: 'right' },
});
