import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateWheel } from '@/components/calendar/DateWheel';
import { today } from '@/components/calendar/days';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { SheetBody } from './SheetBody';

interface Payload {
  /** "YYYY-MM-DD", as all days here; today when there is none. */
  day?: string | null;
  min?: string | number | null;
  max?: string | number | null;
  /** The user may take the day back. */
  mayClear?: boolean;
}

function DaySheet({ payload, close }: SheetProps<Payload, string>) {
  const { min, max, mayClear } = payload;
  const within = (day: string) => {
    if (min && day < String(min)) return String(min);
    return max && day > String(max) ? String(max) : day;
  };
  const [day, setDay] = useState(() => within(payload.day || today()));
  return (
    <SheetBody title="Chọn ngày" onApply={() => close(day)}>
      <View style={styles.wheel}>
        <DateWheel day={day} onChange={(next) => setDay(within(next))} />
        {mayClear && <Button kind="plain" title="Bỏ chọn" onPress={() => close('')} />}
      </View>
    </SheetBody>
  );
}

registerSheet('day', DaySheet);

/** Asks for a day; "" when the user takes it back, and nothing when the sheet is closed otherwise. */
export const chooseDay = (payload: Payload) => showSheet<string>('day', payload);

const styles = StyleSheet.create({ wheel: { paddingHorizontal: space.l } });
