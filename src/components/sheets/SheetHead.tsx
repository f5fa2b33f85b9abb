import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';

interface Props {
  title?: string | null;
  /** Text below the title. */
  line?: string;
  /** Adds a back button, which leads to what the sheet showed before or closes it. */
  onBack?: () => unknown;
  onClose?: () => unknown;
  /** Disables the buttons, for example during a send. */
  busy?: boolean;
  /** Shown after the title. */
  children?: ReactNode;
}

/** The header of a sheet: its title and buttons. */
export const SheetHead = ({ title, line, onBack, onClose, busy, children }: Props) => (
  <View style={styles.head}>
    {onBack && <Way icon="arrow-left" onPress={onBack} busy={busy} />}
    <View style={styles.texts}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      {!!line && <AppText>{line}</AppText>}
    </View>
    {children}
    {onClose && <Way icon="times" onPress={onClose} busy={busy} />}
  </View>
);

const Way = ({ icon, onPress, busy }: { icon: string; onPress: () => unknown; busy?: boolean }) => (
  <Press
    aria-label={iconLabel(icon)}
    disabled={busy}
    onPress={() => onPress()}
    style={[styles.way, busy && { opacity: 0.4 }]}
  >
    <Icon name={icon} size={20} />
  </Press>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.xs, paddingBottom: space.s },
  texts: { flex: 1, paddingHorizontal: space.m },
  title: { fontSize: font.title, fontWeight: '700' },
  way: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
