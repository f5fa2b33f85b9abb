import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { isValid } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { shortDay } from '../model/days';
import { CostItemView } from '../parts/CostItemView';
import { costIfAny, costOfDays, linesOf, type TellCost } from '../parts/costLines';
import { ItemView } from '../parts/ItemView';
import { NumberFormatView } from '../parts/NumberFormatView';
import { type Decision, isConfirmed, isRejected, mayDecide, type TripConfirmLine } from './rows';

const costs: TellCost<TripConfirmLine>[] = [
  costOfDays('Days'),
  costIfAny('Di chuyển', 'SupportKM', 'road'),
  costIfAny('Thuê xe', 'SupportCar', 'car'),
  costIfAny('Di chuyển khác', 'SupportVehicalOther', 'road'),
  costIfAny('Nghỉ qua đêm', 'SupportNight', 'hotel'),
  costIfAny('Ăn trưa', 'SupportLunch', 'utensils'),
  costIfAny('Ăn tối', 'SupportDinner', 'utensils'),
  costIfAny('Khác', 'SupportOther', 'money-bill'),
];

interface Place {
  ProvinceName: string | null;
  NumberDay: number | string | null;
}

const wayOf = ({ ProvinceList, ProvinceFromName, ProvinceToName }: TripConfirmLine) =>
  (listIn<Place>(ProvinceList) ?? [])
    .map(({ ProvinceName, NumberDay }) => phrase`${ProvinceName} (${NumberDay})`)
    .join(' - ') || phrase`${ProvinceFromName} - ${ProvinceToName}`;

/** The text breaks only between the days. */
const daysOf = ({ FromDate, ToDate }: TripConfirmLine) =>
  `Từ\u00a0${shortDay(FromDate)} - Đến\u00a0${shortDay(ToDate)}`;

export interface ItemProps {
  item: TripConfirmLine;
  /** The name of the field for the reason. Each version of the trip has its own field. */
  name: string;
  /** The reason that the manager has typed. */
  reason: string | undefined;
  /** Decisions are being sent. */
  isBusy: boolean;
  onDecide: (decision: Decision) => void;
}

/** The card of a trip, as planned or as made, with the manager's decision. */
export function ItemDetailView({ title, item, name, reason, isBusy, onDecide }: ItemProps & { title: string }) {
  const colors = useColors();
  const status = readable(namedColor(item.ColorStatus, colors) ?? colors.dark, colors.light);
  const info = readable(colors.info, colors.light);
  const choices = [
    { text: 'Xác nhận', value: 1, isChosen: isConfirmed(item), color: colors.success },
    { text: 'Từ chối', value: 0, isChosen: isRejected(item), color: colors.red },
  ] as const;
  return (
    <Card style={styles.card}>
      <ItemView
        iconName="stream"
        value={phrase`${title} - ${item.StatusConfirm} ${item.ConfirmNote}`}
        styleView={{ color: status, fontWeight: '700' }}
      />
      <ItemView iconName="plane-departure" value={wayOf(item)} />
      <ItemView iconName="calendar-alt" value={daysOf(item)} />
      {linesOf(costs, item).map((cost) => (
        <CostItemView key={cost.title} cost={cost} />
      ))}
      {isValid(item.Note) && <ItemView iconName="comment-alt" value={String(item.Note)} />}
      <AppText style={[styles.total, { color: info }]}>
        {'Tổng: '}
        <NumberFormatView value={item.TotalSupport} textStyle={[styles.total, { color: info }]} />
      </AppText>
      {mayDecide(item) && (
        <View style={styles.choices}>
          {choices.map(({ text, value, isChosen, color }) => (
            <Button
              key={text}
              title={text}
              chosen={isChosen}
              color={isChosen ? color : undefined}
              isSmall
              disabled={isBusy}
              onPress={() => onDecide({ ConfirmPlan: isChosen ? null : value, ConfirmNote: reason })}
              style={styles.choice}
            />
          ))}
        </View>
      )}
      {isRejected(item) && (
        <FormGroup
          name={name}
          placeholder="Nhập lý do"
          multiline
          editable={!isBusy}
          useClearAndroid={false}
          clearButtonMode="never"
          value={reason ?? ''}
          handleChangeForm={(text) => onDecide({ ConfirmPlan: 0, ConfirmNote: text })}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, padding: space.m, gap: space.xs },
  total: { fontSize: font.small, fontWeight: '700', textAlign: 'right' },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, marginTop: 'auto' },
  choice: { flexGrow: 1 },
});
