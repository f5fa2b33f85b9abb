import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { type Flag, isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { CONFIRM_VALUE, handlerConfirm, REJECT_VALUE } from './kinds';

interface Props {
  decision: Flag | undefined;
  disabled: boolean;
  onDecide: (decision: number) => void;
}

/** Buttons that refuse and approve. Pressing the chosen one again takes the decision back. */
export function Decisions({ decision, disabled, onDecide }: Props) {
  const { green, red } = useColors();
  const choices = [
    { title: 'Từ chối', value: REJECT_VALUE, color: red },
    { title: 'Phê duyệt', value: CONFIRM_VALUE, color: green },
  ];
  return (
    <View style={styles.row}>
      {choices.map(({ title, value, color }) => {
        const isChosen = isOn(decision, value);
        return (
          <Button
            key={title}
            title={title}
            chosen={isChosen}
            color={isChosen ? color : undefined}
            disabled={disabled}
            onPress={() => onDecide(handlerConfirm(decision, value))}
            style={styles.button}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  button: { flex: 1, minHeight: 44 },
});
