import { StyleSheet, View } from 'react-native';
import { UtilityOffice } from '@/components/calendar/office';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { OfficeConfirmItem } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, space, touch } from '@/Themes/tokens';
import { managerLine } from '../requests/kinds';
import { RequestFacts } from '../requests/RequestFacts';
import { approved, type Decision, decisionOf, isUnfinished, pressed, refused } from './decisions';

interface Props {
  item: OfficeConfirmItem;
  isOpen: boolean;
  onDecide: (decision: Decision) => void;
}

/** A request of an employee, and what the manager decides. */
export function ConfirmCard({ item, isOpen, onDecide }: Props) {
  const decision = decisionOf(item);
  if (!decision) {
    const note = managerLine(item);
    return (
      <RequestFacts item={item}>{note !== undefined && <AppText style={styles.line}>{note}</AppText>}</RequestFacts>
    );
  }
  const { status, note } = decision;
  const decide = (next: number) => onDecide({ status: pressed(status, next), note });
  return (
    <RequestFacts item={item} aside={<Buttons status={status} onPress={isOpen ? decide : undefined} />}>
      <FormGroup
        name="note"
        title="Ghi chú"
        multiline
        editable={isOpen}
        useClearAndroid={false}
        value={note ?? ''}
        handleChangeForm={(text) => onDecide({ status, note: text })}
        isWarning={isUnfinished(item)}
        titleWarning={UtilityOffice.errorNoteTitle}
      />
    </RequestFacts>
  );
}

interface ButtonsProps {
  status: number;
  onPress?: (status: number) => void;
}

function Buttons({ status, onPress }: ButtonsProps) {
  const { grey, red, success, info } = useColors();
  const isDecided = status === approved || status === refused;
  const buttons = [
    { label: 'Từ chối', icon: 'times', decision: refused, color: red },
    { label: 'Đồng ý', icon: 'check', decision: approved, color: success },
  ];
  return (
    <View style={styles.buttons}>
      {buttons.map(({ label, icon, decision, color }) => {
        const isChosen = status === decision;
        const { fill, ink } = filled(isChosen ? color : isDecided ? grey : info);
        return (
          <Press
            key={icon}
            aria-label={label}
            aria-pressed={isChosen}
            disabled={!onPress}
            onPress={() => onPress?.(decision)}
            style={[styles.button, { backgroundColor: fill }]}
          >
            <Icon name={icon} size={18} color={ink} />
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: font.small, fontStyle: 'italic' },
  buttons: { flexDirection: 'row', gap: space.s },
  button: { width: touch, height: touch, borderRadius: radius.m, alignItems: 'center', justifyContent: 'center' },
});
