import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { CONTENT_COLOR } from '@/editions/config';
import { font, touch } from '@/Themes/tokens';

interface Props {
  Title?: string;
  lefticon?: string;
  leftclick?: () => void;
  /** The right button exists only with an icon. */
  righticon?: string;
  rightclick?: () => void;
  // Accepted but ignored: the icons always have the edition's colour.
  leftcolor?: string;
  rightcolor?: string;
}

/** The bar of the older screens. */
export function PageHeader({ Title = '', lefticon = 'chevron-left', leftclick, righticon, rightclick }: Props) {
  const insets = useSafeAreaInsets();
  const { primary } = useColors();
  return (
    <View style={[styles.bar, { backgroundColor: primary, paddingTop: insets.top }]}>
      <SideButton icon={lefticon} onPress={leftclick} />
      <AppText role="heading" numberOfLines={2} style={styles.title}>
        {Title}
      </AppText>
      {righticon ? <SideButton icon={righticon} onPress={rightclick} /> : <View style={styles.button} />}
    </View>
  );
}

const SideButton = ({ icon, onPress }: { icon: string; onPress?: () => void }) => (
  <Press aria-label={iconLabel(icon)} onPress={() => onPress?.()} style={styles.button}>
    <Icon name={icon} size={26} color={CONTENT_COLOR} />
  </Press>
);

const styles = StyleSheet.create({
  bar: { width: '100%', minHeight: 55, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  button: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, color: CONTENT_COLOR, fontSize: font.body, fontWeight: '500', textAlign: 'center' },
});
