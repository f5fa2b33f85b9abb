import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, space, touch } from '@/Themes/tokens';
import type { statusOf } from './status';

interface Props {
  title: string;
  /** The states of its requests. */
  statuses: { icon?: string; what?: string; status: ReturnType<typeof statusOf> }[];
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

export function ManagerNote({ text }: { text: string | null | undefined }) {
  const { greylight } = useColors();
  return !!text && <AppText style={[styles.answer, { color: greylight }]}>{`Quản lý ghi chú: ${text}`}</AppText>;
}

/** A part of a day that opens under its title. */
export function Section({ title, statuses, isOpen, onPress, children }: Props) {
  const colors = useColors();
  return (
    <View style={[styles.section, { borderColor: colors.grayLight }]}>
      <Press aria-expanded={isOpen} onPress={onPress} style={styles.head}>
        <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} />
        <AppText style={styles.title}>{title}</AppText>
        <View>
          {statuses.map(({ icon, what, status }) => {
            const color = status && readable(colors[status.color], colors.light);
            return (
              status && (
                <View key={icon ?? ''} style={styles.status}>
                  {icon && <Icon name={icon} size={12} color={color} />}
                  <AppText style={{ fontSize: font.small, color }}>
                    {[what, status.text].filter(Boolean).join(' ')}
                  </AppText>
                </View>
              )
            );
          })}
        </View>
      </Press>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: StyleSheet.hairlineWidth },
  head: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { flex: 1, fontWeight: '600' },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: space.xs },
  answer: { fontSize: font.small, fontStyle: 'italic' },
  body: { gap: space.s, paddingBottom: space.m },
});
