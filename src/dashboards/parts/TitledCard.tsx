import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  icon?: string;
  title: string | null | undefined;
  /** Makes the whole card a button. */
  onPress?: () => void;
  children?: ReactNode;
}

/** Figures under their title. */
export function TitledCard({ icon = 'chart-bar', title, onPress, children }: Props) {
  const { accent } = useColors();
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <Icon name={icon} size={16} color={accent} />
        <AppText role="heading" style={styles.title}>
          {title}
        </AppText>
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.l },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1, fontSize: font.body, fontWeight: '700' },
});
