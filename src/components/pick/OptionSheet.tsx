import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { space } from '@/Themes/tokens';

interface Option<Id> {
  id: Id;
  name: string | null;
  /** For screen readers, if only the icon distinguishes two options. */
  label?: string;
  icon?: string;
  iconColor?: keyof Palette;
  /** Why the option can't be chosen. A press shows this text, and the sheet stays open. */
  refusal?: string | false;
}

interface Choice<Id> {
  title: string;
  options: readonly Option<Id>[];
  /** Ids of those that are chosen now. */
  chosen?: readonly unknown[];
  /** Called when the chosen option is pressed again, which clears it. The sheet then stays open. */
  onClear?: () => void;
}

function OptionSheet({ payload, close }: SheetProps<Choice<unknown>>) {
  const colors = useColors();
  const { accent, dark, light, grayLight } = colors;
  const { title, options, onClear } = payload;
  const [chosen, setChosen] = useState(payload.chosen ?? []);
  const press = ({ id, refusal }: Option<unknown>) => {
    if (refusal) return alertWarning(refusal);
    if (!onClear || !chosen.includes(id)) return close(id);
    setChosen([]);
    onClear();
  };
  return (
    <>
      <SheetTitle>{title}</SheetTitle>
      <ScrollView contentContainerStyle={styles.options}>
        {options.map((option, index) => {
          const { id, name, label, icon, iconColor } = option;
          const isChosen = chosen.includes(id);
          const color = isChosen ? accent : dark;
          return (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: the options don't change while the sheet is open
              key={index}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
              onPress={() => press(option)}
              style={[styles.option, { borderColor: grayLight }]}
            >
              {!!icon && <Icon name={icon} size={16} color={iconColor ? readable(colors[iconColor], light) : color} />}
              <AppText style={[styles.name, { color }, isChosen && { fontWeight: '700' }]}>{name}</AppText>
              {isChosen && <Icon name="check" size={16} color={accent} />}
            </Press>
          );
        })}
      </ScrollView>
    </>
  );
}
const open = registerSheet('option', OptionSheet);

/** Asks for one of a few options, such as a week or a reason. Returns its id, or undefined when the sheet is closed. */
export const chooseOption = <Id,>(choice: Choice<Id>) => open(choice) as Promise<Id | undefined>;

const styles = StyleSheet.create({
  options: { paddingHorizontal: space.l, paddingBottom: space.l },
  option: {
    minHeight: 52,
    paddingVertical: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
});
