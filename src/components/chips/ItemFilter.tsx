import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { ChipBar } from './ChipBar';

interface Props {
  title: string;
  names: readonly string[];
  chosen: string | null | undefined;
  /** Called with null when the chosen name is pressed again. */
  onChoose: (name: string | null) => void;
}

/** Chips for choosing one of the names, or none. */
export function ItemFilter({ title, names, chosen, onChoose }: Props) {
  if (!names.length) return null;
  return (
    <View role="group" aria-label={title}>
      <AppText style={styles.title}>{title}</AppText>
      <ChipBar
        chips={names.map((name) => ({ id: name, name }))}
        chosen={chosen ? [chosen] : []}
        onPress={({ name }) => onChoose(name === chosen ? null : name)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontWeight: '700', paddingHorizontal: space.l } });
