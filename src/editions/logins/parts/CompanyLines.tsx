import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { company } from '@/editions/config';
import { fontWeightBold } from '@/Themes/sizes';
import { font } from '@/Themes/tokens';

/** Who makes the application. By default in the edition's colour. */
export function CompanyLines({ color }: { color?: string }) {
  const { accent } = useColors();
  const ink = { color: color ?? accent };
  return (
    <View>
      <AppText style={[styles.line, styles.name, ink]}>{company.legalName}</AppText>
      <AppText style={[styles.line, ink]}>{company.street}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: font.small, textAlign: 'center' },
  name: { fontWeight: fontWeightBold },
});
