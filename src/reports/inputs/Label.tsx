import { StyleSheet } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font } from '@/Themes/tokens';

interface Props {
  text: string | null | undefined;
  isRequired?: boolean;
}

/** Over an input that has no title of its own. */
export function Label({ text, isRequired }: Props) {
  const { red } = useColors();
  return (
    !!text && (
      <AppText style={styles.label}>
        {text}
        {isRequired && <AppText style={{ color: red }}> *</AppText>}
      </AppText>
    )
  );
}

const styles = StyleSheet.create({ label: { fontSize: font.small, fontWeight: '700' } });
