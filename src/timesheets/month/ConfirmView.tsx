import { ScrollView, StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { NumberField } from '@/components/number/NumberField';
import { SheetHead } from '@/components/sheets/SheetHead';
import type { SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { NoRows } from '@/components/view/NoRows';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, radius, space } from '@/Themes/tokens';
import { masterListsNow } from '../masterLists';
import type { DayMark } from './dayRecord';
import { type Confirming, useDayConfirmation } from './useDayConfirmation';

interface Props extends Confirming, Pick<SheetProps, 'close' | 'hold'> {
  title: string;
}

/** A day's marks, and what the supervisor decides about it. */
export function ConfirmView({ title, close, hold, ...confirming }: Props) {
  const { day } = confirming;
  const { shift, setShift, note, setNote, timeOT, setTimeOT, hasEntries, evidence, isSending, confirm } =
    useDayConfirmation(confirming);
  const leave = useSheetEntries({ close, hold, hasEntries, busy: isSending });
  const { data: lists, hasFailed, reload } = useLoaded(masterListsNow);
  return (
    <>
      <SheetHead title={title} onClose={leave} busy={isSending} />
      <FormScroll contentContainerStyle={styles.content}>
        {/* During a send, nothing can be changed. */}
        <View pointerEvents={isSending ? 'none' : 'auto'} style={styles.form}>
          <Marks marks={listIn<DayMark>(day.photoList) ?? []} color={day.color} />
          <AppText role="heading" style={styles.label}>
            Ca làm việc
          </AppText>
          <View style={styles.shifts}>
            {lists?.shifts.map(({ ShiftCode, ShiftName }) => (
              <Pill
                key={ShiftCode}
                text={ShiftName || ShiftCode}
                chosen={ShiftCode === shift}
                onPress={() => setShift(ShiftCode)}
                style={styles.shift}
              />
            ))}
          </View>
          {hasFailed && <NoRows text="" isKnown={false} onRetry={reload} />}
          <View style={styles.overtime}>
            <AppText style={styles.overtimeName}>Tăng ca (giờ)</AppText>
            <NumberField
              label="Tăng ca"
              value={timeOT}
              onChange={setTimeOT}
              maxLength={2}
              editable={!isSending}
              style={styles.hours}
            />
          </View>
          <FormGroup
            editable={!isSending}
            multiline
            title="Ghi chú"
            placeholder="Nhập ghi chú"
            value={note}
            handleChangeForm={setNote}
            containerStyle={styles.field}
          />
          <EvidenceStrip title="Hình ảnh" columns={4} photos={evidence.photos} evidence={evidence} />
          <Button title="Xác nhận" icon="check" busy={isSending} onPress={confirm} style={styles.field} />
        </View>
      </FormScroll>
    </>
  );
}

function Marks({ marks, color }: { marks: DayMark[]; color: string | null }) {
  const { light, dark } = useColors();
  const fill = color || light;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.marks}
    >
      {marks.map(({ photoPath, attendantType, photoTime }, index) => (
        <Press
          // biome-ignore lint/suspicious/noArrayIndexKey: the marks of a day keep their order
          key={index}
          onPress={() => viewPhotos(marks, index)}
          style={[styles.mark, { backgroundColor: fill }]}
        >
          <PhotoImage photoPath={photoPath} style={styles.photo} />
          <AppText style={[styles.when, { color: readable(dark, fill) }]}>
            {`${Number(attendantType) % 2 ? 'CheckOut' : 'CheckIn'} ${photoTime ?? ''}`}
          </AppText>
        </Press>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: space.xl },
  form: { gap: space.s },
  marks: { gap: space.m, paddingHorizontal: space.l },
  mark: { width: 140, borderRadius: radius.s, overflow: 'hidden' },
  photo: { width: 140, height: 140 },
  when: { fontSize: font.small, textAlign: 'center', padding: space.xs },
  label: { fontWeight: '600', paddingHorizontal: space.l, paddingTop: space.s },
  shifts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s, paddingHorizontal: space.l },
  shift: { flexGrow: 1, flexBasis: '30%' },
  overtime: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingHorizontal: space.l },
  overtimeName: { flex: 1, fontWeight: '600' },
  hours: { width: 96 },
  field: { marginHorizontal: space.l },
});
