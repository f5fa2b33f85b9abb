import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateWheel } from '@/components/calendar/DateWheel';
import { type DayLimits, todayText, within } from '@/components/calendar/days';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { SheetBody } from './SheetBody';

interface Payload extends DayLimits {
  /** "YYYY-MM-DD". Default: today. */
  day?: string | null;
  /** Adds a button that clears the day. */
  mayClear?: boolean;
}

function DayWheelSheet({ payload, close }: SheetProps<Payload, string>) {
  const [day, setDay] = useState(() => within(payload.day || todayText(), payload));
  return (
    <SheetBody title="Chọn ngày" onApply={() => close(day)}>
      <View style={styles.wheel}>
        <DateWheel day={day} onChange={(next) => setDay(within(next, payload))} />
        {payload.mayClear && <Button kind="plain" title="Bỏ chọn" onPress={() => close('')} />}
      </View>
    </SheetBody>
  );
}

/** Asks for a day. Returns "" when the user clears it, and undefined when the sheet is closed without a choice. */
export const chooseDay = registerSheet('day', DayWheelSheet);

const styles = StyleSheet.create({ wheel: { paddingHorizontal: space.l } });
