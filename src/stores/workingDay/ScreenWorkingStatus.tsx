import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { DayNote } from './DayNote';
import { DayState } from './DayState';
import { sheetWords } from './dayWords';
import { type DayNotes, plannedEnd } from './sheetChecks';
import { type DaySheet, useDaySheet } from './useDaySheet';

/** Starts and ends the working day, with the reasons that an unusual end needs. */
export function ScreenWorkingStatus({ payload, close }: SheetProps<DaySheet>) {
  const { height } = useWindowDimensions();
  const { info, notes } = payload;
  const { position, address, asks, busy, mark } = useDaySheet(payload, close);
  const field = (name: keyof DayNotes, placeholder: string) =>
    asks[name] && (
      <DayNote
        placeholder={placeholder}
        text={notes.current[name]}
        onChange={(text) => {
          notes.current[name] = text;
        }}
      />
    );
  return (
    <FormScroll showsVerticalScrollIndicator={false}>
      <DayState info={info} words={sheetWords} position={position} address={address} busy={busy} onMark={mark}>
        {field('note', 'Ghi chú "Chưa hoàn thành chấm công"')}
        {field('noteEarly', `Ghi chú lí do "Kết thúc ngày làm việc sớm hơn ${plannedEnd(info)}"`)}
      </DayState>
      <Button title={sheetWords.back} kind="plain" onPress={() => close()} />
      <View style={[styles.end, !info.isEndAction && { height: height / 5 }]} />
    </FormScroll>
  );
}

export const showWorkingStatus = registerSheet('workingstatus', ScreenWorkingStatus);

const styles = StyleSheet.create({ end: { height: space.l } });
