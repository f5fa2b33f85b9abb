import { useState } from 'react';
import { View } from 'react-native';
import type { Selection } from '@/components/calendar/selection';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { space } from '@/Themes/tokens';
import { PeriodCalendar } from './PeriodCalendar';

interface Payload {
  period: Selection;
  onPick: (period: Selection) => void;
}

function HistoryPeriodSheet({ payload }: SheetProps<Payload>) {
  const [period, setPeriod] = useState(payload.period);
  const pick = (next: Selection) => {
    setPeriod(next);
    payload.onPick(next);
  };
  return (
    <View style={{ paddingBottom: space.l }}>
      <SheetTitle>Chọn ngày</SheetTitle>
      <PeriodCalendar selection={period} onChange={pick} />
    </View>
  );
}

const show = registerSheet('historyPeriod', HistoryPeriodSheet);

/** Asks for a period. Resolves to the picked one however the sheet is closed, or to undefined if none was picked. */
export async function chooseHistoryPeriod(period: Selection, onPick: Payload['onPick']) {
  let picked: Selection | undefined;
  const note = (next: Selection) => {
    picked = next;
    onPick(next);
  };
  await show({ period, onPick: note });
  return picked;
}
