/*
 * Shows a checklist in a sheet, with the lines of the categories above those of the photos. It
 * reads no data itself: the caller passes a finished checklist and a title, so the same sheet
 * serves a report that is incomplete and one that was sent. Registration happens when the module
 * loads, and `showChecklist` then opens the sheet.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { ResultLines } from '../../kit/frame/ResultLines';
import { type Checklist, isShort, type Line } from './checklist';

interface Payload {
  title: string;
  checklist: Checklist;
}

/** How much of what a report needs is done. */
function CheckDone({ payload: { title, checklist }, close }: SheetProps<Payload>) {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <SheetTitle>{title}</SheetTitle>
      <ResultLines lines={checklist.categories.map(lineOf)} />
      <AppText role="heading" style={styles.heading}>
        Dữ liệu hình ảnh
      </AppText>
      <ResultLines lines={checklist.photos.map(lineOf)} />
      <Button title="Đã hiểu" onPress={() => close()} />
    </ScrollView>
  );
}

/**
 * Used for both lists, so 3 done of 5 reads "3/5" in either. The mark comes from `isShort` of the
 * checklist module and is not decided here.
 */
const lineOf = (line: Line) => ({ title: line.name, value: `${line.done}/${line.needed}`, isShort: isShort(line) });

export const showChecklist = registerSheet('displayChecklist', CheckDone);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.xs },
  heading: { fontWeight: '700', paddingTop: space.m },
});
