import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';

interface Choice {
  title: string;
  options: { id: string; name: string }[];
  chosen?: string;
  /** Takes the choice back; the sheet stays for another one. */
  onClear?: () => void;
}

function OptionSheet({ payload, close }: SheetProps<Choice, string>) {
  const { grayLight, accent } = useColors();
  const { title, options, onClear } = payload;
  const [chosen, setChosen] = useState(payload.chosen);
  const press = (id: string) => {
    if (id !== chosen || !onClear) return close(id);
    setChosen(undefined);
    onClear();
  };
  return (
    <>
      <SheetTitle>{title}</SheetTitle>
      <ScrollView contentContainerStyle={styles.options}>
        {options.map(({ id, name }) => (
          <Press
            key={id}
            role="radio"
            aria-checked={id === chosen}
            onPress={() => press(id)}
            style={[styles.option, { borderColor: grayLight }]}
          >
            <AppText style={[styles.name, id === chosen && { color: accent, fontWeight: '700' }]}>{name}</AppText>
            {id === chosen && <Icon name="check" size={16} color={accent} />}
          </Press>
        ))}
      </ScrollView>
    </>
  );
}
registerSheet('option', OptionSheet);

/** Asks for one of a few; answers its id, and nothing when the sheet is closed. */
export const chooseOption = (choice: Choice) => showSheet<string>('option', choice);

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
});
