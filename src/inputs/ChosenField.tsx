import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Spinner } from '@/components/loading/Spinner';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  /** For screen readers, where several fields look alike. */
  label?: string;
  icon?: string;
  text: string | null | undefined;
  /** Shown while nothing is chosen. */
  hint: string;
  isOpen: boolean;
  /** The choices are still being loaded. */
  isLoading?: boolean;
  onPress: () => unknown;
}

/** Looks like a field and shows what was chosen. `onPress` opens the choice, mostly a sheet. */
export function ChosenField({ label, icon, text, hint, isOpen, isLoading, onPress }: Props) {
  const colors = useColors();
  // The choices may have to be loaded first. Meanwhile a second press must not open a second sheet.
  const [, run] = useBusy();
  const fill = isOpen ? colors.light : colors.surface;
  return (
    <Press
      aria-label={label && `${label}: ${text || hint}`}
      disabled={!isOpen}
      onPress={() => run(async () => onPress())}
      style={[styles.field, { borderColor: colors.grayLight, backgroundColor: fill }]}
    >
      {icon && <Icon name={icon} size={18} color={colors.accent} />}
      <AppText style={[styles.text, !text && { color: colors.hint }]}>{text || hint}</AppText>
      {isLoading && <Spinner size={16} width={2} color={colors.accent} />}
      {isOpen && !isLoading && <Icon name="caret-down" size={16} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  text: { flex: 1 },
});
