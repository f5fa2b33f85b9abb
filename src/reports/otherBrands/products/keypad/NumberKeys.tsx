import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { shownNumber } from '@/components/number/rules';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import type { ModelInput, Numbers } from '../inputs';
import { KeyboardInput } from './KeyboardInput';
import { afterKey } from './keys';

interface Props {
  inputs: readonly ModelInput[];
  numbers: Numbers;
  /** The number that the keys change. */
  chosen: ModelInput | undefined;
  onChoose: (input: ModelInput) => void;
  onChange: (numbers: Partial<Numbers>) => void;
  /** Between the numbers and the keys. */
  children?: ReactNode;
}

/** The numbers of a model, typed with the keys below them. */
export function NumberKeys({ inputs, numbers, chosen, onChoose, onChange, children }: Props) {
  // A busy phone delivers several presses together, before the first one is rendered.
  const latest = useRef({ numbers, chosen });
  useLayoutEffect(() => {
    latest.current = { numbers, chosen };
  });
  const choose = (input: ModelInput) => {
    latest.current.chosen = input;
    onChoose(input);
  };
  const press = (key: string) => {
    const { numbers, chosen } = latest.current;
    if (!chosen) return;
    const old = numbers[chosen.displayType];
    const { value, say } = afterKey(old, key, chosen);
    if (say) ToastError(say.text, say.title, 'top');
    if (value === old) return;
    latest.current.numbers = { ...numbers, [chosen.displayType]: value };
    onChange({ [chosen.displayType]: value });
  };
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <View style={styles.inputs}>
        {inputs.map((input) => (
          <NumberChoice
            key={input.id}
            input={input}
            value={numbers[input.displayType]}
            isChosen={input.id === chosen?.id}
            onPress={() => choose(input)}
          />
        ))}
      </View>
      {children}
      <KeyboardInput onSelectNum={press} disableKeyboard={!chosen} />
    </ScrollView>
  );
}

interface ChoiceProps {
  input: ModelInput;
  value: number | null;
  isChosen: boolean;
  onPress: () => void;
}

function NumberChoice({ input: { name, placeholder = 'Số lượng' }, value, isChosen, onPress }: ChoiceProps) {
  const { primary, surface, dark, hint } = useColors();
  const { fill, ink } = isChosen ? filled(primary) : { fill: surface, ink: value === null ? hint : dark };
  const text = shownNumber(value) || placeholder;
  return (
    <View style={styles.input}>
      <AppText style={styles.name}>{name}</AppText>
      <Press
        role="radio"
        aria-checked={isChosen}
        aria-label={`${name} ${text}`}
        onPress={onPress}
        style={[styles.value, { backgroundColor: fill }]}
      >
        <AppText style={[styles.number, { color: ink }]}>{text}</AppText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: space.l, paddingHorizontal: space.l, paddingBottom: space.xl },
  inputs: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.m, marginHorizontal: -space.xs },
  input: { width: '50%', paddingHorizontal: space.xs, gap: space.xs },
  name: { fontSize: font.small, textAlign: 'center' },
  value: { minHeight: touch, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  number: { fontWeight: '600' },
});
