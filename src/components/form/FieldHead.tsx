import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  title?: string | null;
  icon?: string | null;
  isRequire?: boolean;
  /** A line of its own under the title. */
  hint?: string | null;
  /** Shown at the right end of the title's line. */
  children?: ReactNode;
}

/** The title and hint above a field that has no title of its own. */
export function FieldHead({ title, icon, isRequire, hint, children }: Props) {
  const colors = useColors();
  const hasLine = !!title || !!icon || !!children;
  if (!hasLine && !hint) return null;
  return (
    <View style={styles.head}>
      {hasLine && (
        <View style={styles.line}>
          {!!icon && <Icon name={icon} size={15} color={colors.blacklight} />}
          {!!title && (
            <AppText style={[styles.title, { color: colors.blacklight }]}>
              {`${title} `}
              {isRequire && <AppText style={{ fontSize: 14, color: colors.red }}>*</AppText>}
            </AppText>
          )}
          {children}
        </View>
      )}
      {!!hint && <AppText style={[styles.hint, { color: colors.hint }]}>{hint}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1, fontSize: font.small, fontWeight: '700' },
  hint: { fontSize: font.small, fontStyle: 'italic' },
});
