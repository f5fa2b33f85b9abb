import { type ComponentType, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PeriodBody } from '@/components/period/PeriodBody';
import { SheetHead } from '@/components/sheets/SheetHead';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { OfficeDayCell, OfficeDayItem } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { useDay } from '../loads';
import { RegisterOffWork, RegisterOverTime, RegisterWorkEarlier, RegisterWorkLate } from './forms';
import type { FormProps } from './RequestForm';
import { RequestView } from './RequestView';

const forms: Partial<Record<OfficeDayItem['typePage'], ComponentType<FormProps>>> = {
  OT: RegisterOverTime,
  OFF: RegisterOffWork,
  LATE: RegisterWorkLate,
  EARLIER: RegisterWorkEarlier,
};

interface Payload {
  cell: OfficeDayCell;
  /** The day. */
  title?: string | null;
  /** Called when something was asked for or withdrawn, or may have been. */
  onChange: () => unknown;
}

/** Lists what can be asked for on a day, with its state, or shows the form of the item that the user opened. */
function RequestsSheet({ payload: { cell, title, onChange }, close, hold }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const day = useDay(cell);
  const [opened, setOpened] = useState<OfficeDayItem>();
  const Form = opened && forms[opened.typePage];
  const look = async () => {
    const items = await day.reload();
    if (items) onChange();
    return items?.find(({ typePage }) => typePage === opened?.typePage);
  };
  return (
    <View style={[styles.sheet, { height: height * 0.75 }]}>
      {Form ? (
        <Form item={opened} title={title} hold={hold} onLeave={() => setOpened(undefined)} look={look} />
      ) : (
        <>
          <SheetHead title={title} onClose={close} />
          <ScrollView contentContainerStyle={styles.requests}>
            <PeriodBody of={day} busyText="Đang tải dữ liệu...">
              {(items) =>
                items.map((item, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a day keep their order
                  <RequestView key={index} item={item} onOpen={() => setOpened(item)} />
                ))
              }
            </PeriodBody>
          </ScrollView>
        </>
      )}
    </View>
  );
}

/** Opens the requests of a day. */
export const showRequests = registerSheet('officework', RequestsSheet);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  requests: { gap: space.m, padding: space.l, paddingTop: space.xs },
});
