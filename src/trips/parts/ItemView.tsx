import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  /** The name of a Font Awesome 5 icon. */
  iconName: string;
  value: string | null;
  /** An amount at the end of the line. */
  amount?: string;
  styleView?: StyleProp<TextStyle>;
}

/** A line of text about a trip, with an icon in front. */
export function ItemView({ iconName, value, amount, styleView }: Props) {
  const { greylight } = useColors();
  return (
    <View style={styles.line}>
      <View style={styles.icon}>
        <Icon name={iconName} size={14} color={greylight} />
      </View>
      <View style={styles.texts}>
        <AppText style={[styles.text, styleView]}>{value}</AppText>
        {amount !== undefined && <AppText style={styles.amount}>{amount}</AppText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', columnGap: space.xs },
  // As high as a line of the text beside it.
  icon: { width: 20, height: 18, alignItems: 'center', justifyContent: 'center' },
  // An amount that doesn't fit beside the text moves to the next line as a whole.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontSize: font.small, lineHeight: 18 },
  amount: { marginLeft: 'auto', fontSize: font.small, lineHeight: 18, fontWeight: '600' },
});
