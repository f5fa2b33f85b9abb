import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';

interface LeaveType {
  code: string;
  name: string | null;
  /** The name in another language. */
  otherName: string | null;
}

interface Props {
  types: readonly LeaveType[];
  /** The code of the chosen type. */
  chosen: string | null | undefined;
  /** Called with null when the chosen type is pressed again. */
  onChoose: (code: string | null) => void;
  note: string | null;
  /** Called with null when the clear button is pressed (Android). */
  onNote: (note: string | null) => void;
  isOpen?: boolean;
}

/** Leave for a whole day: its type, and why. */
export const LeaveForm = ({ types, chosen, onChoose, note, onNote, isOpen = true }: Props) => (
  <FormScroll contentContainerStyle={styles.form}>
    <FormGroup
      editable={isOpen}
      multiline
      name="leaveReason"
      title="Lý do nghỉ phép"
      placeholder="Ghi chú..."
      value={note ?? ''}
      handleChangeForm={onNote}
      onClearTextAndroid={() => onNote(null)}
    />
    {types.map((type) => {
      const isChosen = type.code === chosen;
      return (
        <TypeRow
          key={type.code}
          type={type}
          isChosen={isChosen}
          onPress={() => onChoose(isChosen ? null : type.code)}
        />
      );
    })}
  </FormScroll>
);

interface RowProps {
  type: LeaveType;
  isChosen: boolean;
  onPress: () => void;
}

function TypeRow({ type: { code, name, otherName }, isChosen, onPress }: RowProps) {
  const { dark, light, grayLight, greydark, danger } = useColors();
  const { fill, ink } = isChosen ? filled(danger) : { fill: light, ink: dark };
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.type, { backgroundColor: fill, borderColor: grayLight }]}
    >
      <Badge text={code} color={greydark} />
      <View style={styles.names}>
        <AppText style={[styles.name, { color: ink }]}>{name}</AppText>
        <AppText style={[styles.other, { color: ink }]}>{otherName}</AppText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.s, paddingHorizontal: space.l, paddingTop: space.s, paddingBottom: space.m },
  type: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  names: { flex: 1 },
  name: { fontWeight: '600' },
  other: { fontSize: font.small },
});
