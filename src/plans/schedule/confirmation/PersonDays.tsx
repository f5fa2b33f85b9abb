import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { WeeklyConfirmDay } from '@/storage/plans/WorkingPlanAPI';
import { font, space, touch } from '@/Themes/tokens';
import { DayCard } from '../../parts/DayCard';
import {
  APPROVED,
  type Decision,
  isRefused,
  noteDay,
  type Person,
  REFUSED,
  setEmployeeConfirm,
  toggleDayConfirm,
} from './people';

interface Props {
  person: Person;
  number: number;
  /** False while the decisions are sent. */
  isOpen: boolean;
  onChange: (make: (person: Person) => Person) => void;
}

/** An employee with the days that need a decision. */
export function PersonDays({ person, number, isOpen, onChange }: Props) {
  const isShown = isOn(person.isShowView);
  const toggle = () => onChange((one) => ({ ...one, isShowView: isShown ? 0 : 1 }));
  const decide = (decision: Decision) => onChange((one) => setEmployeeConfirm(one, decision));
  return (
    <View>
      <View style={styles.head}>
        <Press aria-expanded={isShown} onPress={toggle} style={styles.person}>
          <Icon name={isShown ? 'chevron-down' : 'chevron-right'} size={14} />
          <AppText style={styles.name}>{`${number}. ${person.employeeName ?? ''}`}</AppText>
        </Press>
        {isShown && (
          <>
            <DecideAll decision={APPROVED} isOpen={isOpen} onPress={decide} />
            <DecideAll decision={REFUSED} isOpen={isOpen} onPress={decide} />
          </>
        )}
      </View>
      {isShown &&
        person.days.map((day, index) => (
          <Day
            // biome-ignore lint/suspicious/noArrayIndexKey: a day may have the same store twice
            key={index}
            day={day}
            name={`note${index}`}
            isOpen={isOpen}
            onPress={() => onChange((one) => toggleDayConfirm(one, day))}
            onNote={(note) => onChange((one) => noteDay(one, index, note))}
          />
        ))}
    </View>
  );
}

const signs = {
  [APPROVED]: { name: 'check-square', color: 'success', label: 'Duyệt tất cả' },
  [REFUSED]: { name: 'window-close', color: 'danger', label: 'Từ chối tất cả' },
} as const;

interface DecideProps {
  decision: Decision;
  isOpen: boolean;
  onPress: (decision: Decision) => void;
}

function DecideAll({ decision, isOpen, onPress }: DecideProps) {
  const { backgroundContent, ...colors } = useColors();
  const { name, color, label } = signs[decision];
  return (
    <Press aria-label={label} disabled={!isOpen} onPress={() => onPress(decision)} style={styles.button}>
      <Icon name={name} size={26} color={readable(colors[color], backgroundContent)} />
    </Press>
  );
}

interface DayProps {
  day: WeeklyConfirmDay;
  /** The name of the note field. */
  name: string;
  isOpen: boolean;
  onPress: () => void;
  onNote: (note: string) => void;
}

function Day({ day, name, isOpen, onPress, onNote }: DayProps) {
  const { light, tomato, greylight, ...colors } = useColors();
  const sign = signs[Number(day.ConfirmPlan) as Decision];
  const color = sign && colors[sign.color];
  return (
    <DayCard
      date={day.Date}
      shortDate={day.ShortDate}
      edge={color}
      onPress={() => isOpen && onPress()}
      footer={
        isRefused(day) && (
          <FormGroup
            editable={isOpen}
            multiline
            name={name}
            title="Lí do từ chối"
            value={day.SupNote ?? ''}
            handleChangeForm={onNote}
            containerStyle={styles.note}
          />
        )
      }
    >
      <View style={styles.line}>
        <AppText style={styles.name}>{day.ShopName}</AppText>
        {sign && <Icon name={sign.name} size={18} color={readable(color ?? '', light)} />}
      </View>
      {!!day.Address && <AppText style={[styles.text, { color: greylight }]}>{day.Address}</AppText>}
      <AppText style={styles.text}>{`Ca hiện tại: ${day.ShiftType ?? ''}`}</AppText>
      {!!day.ShiftTypeUpdate && (
        <AppText style={[styles.text, { color: readable(tomato, light) }]}>
          {`Ca thay đổi: ${day.ShiftTypeUpdate}`}
        </AppText>
      )}
      {'Notes' in day && <AppText style={styles.text}>{`Lí do thay đổi: ${day.Notes ?? ''}`}</AppText>}
    </DayCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: space.s },
  person: {
    flex: 1,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
  },
  name: { flex: 1, fontWeight: '700' },
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', gap: space.s },
  text: { fontSize: font.small },
  note: { marginHorizontal: space.m, marginBottom: space.m },
});
