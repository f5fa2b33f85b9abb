import { ScrollView, StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';
import { type Checklist, isShort, type Line } from './checklist';

interface Payload {
  title: string;
  checklist: Checklist;
}

/** What a report has of all that it needs. */
function CheckDone({ payload: { title, checklist }, close }: SheetProps<Payload>) {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <Lines lines={checklist.categories} />
      <AppText role="heading" style={styles.heading}>
        Dữ liệu hình ảnh
      </AppText>
      <Lines lines={checklist.photos} />
      <Button title="Đã hiểu" onPress={() => close()} />
    </ScrollView>
  );
}

function Lines({ lines }: { lines: Line[] }) {
  const { success, danger, light, surface } = useColors();
  return lines.map((line) => {
    const color = readable(isShort(line) ? danger : success, light);
    return (
      <View key={line.name} style={[styles.line, { borderColor: surface }]}>
        <AppText style={[{ flex: 1, color }, isShort(line) && styles.short]}>{line.name}</AppText>
        <AppText style={{ color }}>{`${line.done}/${line.needed}`}</AppText>
      </View>
    );
  });
}

registerSheet('displayChecklist', CheckDone);
export const showChecklist = (payload: Payload) => void showSheet('displayChecklist', payload);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.xs },
  heading: { fontWeight: '700', paddingTop: space.m },
  line: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  short: { textDecorationLine: 'line-through' },
});
