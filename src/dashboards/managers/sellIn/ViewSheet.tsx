import { ScrollView, StyleSheet } from 'react-native';
import { YearMonthSelected } from '@/components/calendar/YearMonthSelected';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { space } from '@/Themes/tokens';
import { FilterByTag } from './FilterByTag';
import { isSameView, type SellInView } from './view';

interface Payload {
  view: SellInView;
  onPick: (part: Partial<SellInView>) => void;
}

const ViewSheet = ({ payload: { view, onPick } }: SheetProps<Payload>) => (
  <ScrollView contentContainerStyle={styles.body} bounces={false}>
    <FilterByTag tagValue={view.tagView} actionResult={(tagView) => onPick({ tagView })} />
    <SheetTitle>Tìm kiếm theo lịch</SheetTitle>
    <YearMonthSelected option={view.month} onYearMonth={(month) => onPick({ month })} />
  </ScrollView>
);

const show = registerSheet('search_calendar', ViewSheet);

/** Asks for a month and a grouping. Picks count however the sheet is closed. Undefined if nothing has changed. */
export async function chooseView(view: SellInView): Promise<SellInView | undefined> {
  let picked = view;
  const onPick = ({ tagView = picked.tagView, month }: Partial<SellInView>) => {
    // A part that a second tap takes away stays as it was.
    picked = { tagView, month: { ...picked.month, ...month } };
  };
  await show({ view, onPick });
  return isSameView(view, picked) ? undefined : picked;
}

const styles = StyleSheet.create({ body: { paddingBottom: space.l, gap: space.s } });
