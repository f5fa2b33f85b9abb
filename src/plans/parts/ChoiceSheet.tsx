import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { space } from '@/Themes/tokens';

interface Option<Value> {
  value: Value;
  name: string | null;
  icon?: string;
  iconColor?: keyof Palette;
  isChosen?: boolean;
  /** Why it cannot be chosen: the user reads it, and the sheet stays. */
  refusal?: string | false;
}

interface Choice<Value> {
  title: string;
  options: readonly Option<Value>[];
  /** What the button says that takes the choice back, as null; without it there is none. */
  clear?: string | false;
}

function ChoiceSheet({ payload: { title, options, clear }, close }: SheetProps<Choice<unknown>>) {
  const colors = useColors();
  const { accent, grayLight, light } = colors;
  return (
    <>
      <SheetTitle>{title}</SheetTitle>
      <ScrollView contentContainerStyle={styles.options}>
        {options.map(({ value, name, icon, iconColor = 'dark', isChosen = false, refusal }, place) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and an open list stays as it is
            key={place}
            role="radio"
            aria-checked={isChosen}
            onPress={() => (refusal ? alertWarning(refusal) : close(value))}
            style={[styles.option, { borderColor: grayLight }]}
          >
            {!!icon && <Icon name={icon} size={16} color={readable(colors[iconColor], light)} />}
            <AppText style={[styles.name, isChosen && { color: accent, fontWeight: '700' }]}>{name}</AppText>
            {isChosen && <Icon name="check" size={16} color={accent} />}
          </Press>
        ))}
        {!!clear && (
          <Button kind="quiet" icon="backspace" title={clear} onPress={() => close(null)} style={styles.clear} />
        )}
      </ScrollView>
    </>
  );
}
registerSheet('planChoice', ChoiceSheet);

/** Asks for one of a few: a week, a shift, a reason. Nothing when the sheet is closed. */
export const chooseOne = <Value,>(choice: Choice<Value>) => showSheet<Value | null>('planChoice', choice);

const styles = StyleSheet.create({
  options: { paddingHorizontal: space.l, paddingBottom: space.l },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
  clear: { marginTop: space.m },
});
