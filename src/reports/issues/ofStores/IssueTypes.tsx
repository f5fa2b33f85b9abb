import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipBar, toggled } from '@/components/chips/ChipBar';
import { Pill } from '@/components/chips/Pill';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';

interface Props {
  types: readonly string[];
  /** In the order in which the user chose them. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** The types of an issue in one line, and all of them in a sheet. */
export function IssueTypes(props: Props) {
  const { types, chosen, onChange } = props;
  return (
    <Labelled name="types" answer={chosen.length}>
      <Button kind="plain" icon="tags" title="Loại vấn đề" onPress={() => void showTypes(props)} style={styles.all} />
      <View style={styles.line}>
        <ChipBar
          chips={types.map((name) => ({ id: name, name }))}
          chosen={chosen}
          onPress={({ id }) => onChange(toggled(chosen, id))}
        />
      </View>
    </Labelled>
  );
}

function TypesSheet({ payload }: SheetProps<Props>) {
  const [chosen, setChosen] = useState(payload.chosen);
  const press = (type: string) => {
    const next = toggled(chosen, type);
    setChosen(next);
    payload.onChange(next);
  };
  return (
    <>
      <SheetTitle>Danh sách hashtag</SheetTitle>
      <View style={styles.sheet}>
        {payload.types.map((type) => (
          <Pill key={type} role="button" text={type} chosen={chosen.includes(type)} onPress={() => press(type)} />
        ))}
      </View>
    </>
  );
}

const showTypes = registerSheet('issueTypes', TypesSheet);

const styles = StyleSheet.create({
  all: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  // The chip bar has its own padding at the sides.
  line: { marginHorizontal: -space.l },
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, padding: space.l },
});
