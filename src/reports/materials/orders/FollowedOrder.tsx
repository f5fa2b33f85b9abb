import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

interface Props {
  title: string;
  /** Empty texts take no line. */
  lines: readonly (string | null | undefined)[];
  /** Shows the state of the order, as a border. */
  color?: string;
  onPress: () => void;
  onDelete?: () => void;
}

export function FollowedOrder({ title, lines, color, onPress, onDelete }: Props) {
  const { danger } = useColors();
  return (
    <View style={styles.order}>
      <Card onPress={onPress} style={color ? { borderColor: color, borderWidth: 2 } : undefined}>
        <AppText style={styles.title}>{title}</AppText>
        <AppText>{lines.filter(Boolean).join('\n')}</AppText>
      </Card>
      {onDelete && (
        <View style={styles.corner}>
          <ButtonAction iconName="trash" iconSize={20} iconColor={danger} onPress={onDelete} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  order: { marginHorizontal: space.l, marginVertical: space.xs },
  title: { fontWeight: '700', paddingRight: 44 },
  corner: { position: 'absolute', top: space.xs, right: space.xs },
});
