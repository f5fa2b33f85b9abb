import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { LoadingView } from '@/components/loading/LoadingView';
import { chooseOnCalendar } from '@/components/period/CalendarSheet';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { LongScroll } from '@/components/view/LongScroll';
import { NoRows } from '@/components/view/NoRows';
import { ConvertDateFromInt, today } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { type DealerPriceSheet, GetPriceCompetitorDealer } from '@/storage/prices/dealerPrices';
import { radius, space, touch } from '@/Themes/tokens';
import { type Sheet, sheetOf } from './sheet';

interface Payload {
  /** YYYYMMDD. */
  day: number;
  sheet?: Sheet;
  /** Called as soon as the user picks another day. */
  onDay: (day: number) => void;
}

/** The chains of stores whose prices are asked for on a day. */
function DealerSheet({ payload, close }: SheetProps<Payload, Sheet>) {
  const [day, setDay] = useState(payload.day);
  const { data: dealers, isLoading, hasFailed, reload } = useLoaded(() => GetPriceCompetitorDealer(day), day);
  const shownDay = ConvertDateFromInt(day, 'YYYYMMDD', 'YYYY-MM-DD');
  const chooseDay = async () => {
    const chosen = await chooseOnCalendar(shownDay);
    if (!chosen) return;
    const next = Number(chosen.replaceAll('-', ''));
    setDay(next);
    payload.onDay(next);
  };
  const choose = (dealer: DealerPriceSheet) => {
    const sheet = sheetOf(dealer);
    if (sheet.brands.length) close(sheet);
    else MessageInfo('Chưa có danh sách đối thủ!');
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Chọn chuỗi</SheetTitle>
      <Labelled label="Ngày báo cáo">
        <ChosenField label="Ngày báo cáo" icon="calendar-alt" text={shownDay} hint="" isOpen onPress={chooseDay} />
      </Labelled>
      {isLoading && <LoadingView isLoading title="Đang tải dữ liệu..." />}
      {!isLoading && !dealers?.length && <NoRows text="Chưa có chuỗi" isKnown={!hasFailed} onRetry={reload} />}
      <LongScroll>
        {!isLoading &&
          dealers?.map((dealer) => (
            <DealerRow
              key={dealer.dealerCode}
              name={dealer.dealerNameTitle}
              isChosen={day === payload.day && dealer.dealerCode === payload.sheet?.dealerCode}
              isSent={isOn(dealer.isUploaded) && day === today()}
              onPress={() => choose(dealer)}
            />
          ))}
      </LongScroll>
    </View>
  );
}

export const chooseDealer = registerSheet('SheetCompetitorDealer', DealerSheet);

interface RowProps {
  name: string;
  isChosen: boolean;
  isSent: boolean;
  onPress: () => void;
}

function DealerRow({ name, isChosen, isSent, onPress }: RowProps) {
  const { accent, surface, success, light } = useColors();
  return (
    <Press aria-pressed={isChosen} onPress={onPress} style={[styles.row, { borderColor: isChosen ? accent : surface }]}>
      <AppText style={[styles.name, isChosen && { color: accent }]}>{name}</AppText>
      {isSent && <Icon name="check" size={16} color={readable(success, light)} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, minHeight: 360, gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  row: {
    minHeight: touch + space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  name: { flex: 1, fontWeight: '600' },
});
