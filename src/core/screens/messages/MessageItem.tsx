import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { linkOf } from '@/core/messages/pushLink';
import type { MessageRow } from '@/core/messages/store';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { ColorRand } from '@/Themes/colors';
import { fontWeightBold } from '@/Themes/sizes';
import { font, space } from '@/Themes/tokens';
import { postedAt } from './list';

interface Props {
  message: MessageRow;
  index: number;
  onOpen: () => void;
  onLink: () => void;
}

export function MessageItem({ message, index, onOpen, onLink }: Props) {
  const colors = useColors();
  const { fill, ink } = filled(ColorRand(index));
  const isUnread = message.seen !== 1;
  const weight = isUnread && styles.unread;
  const quiet = { color: isUnread ? colors.dark : colors.greylight };
  return (
    <View style={[styles.item, { borderColor: colors.surface }]}>
      <Press onPress={onOpen} style={styles.row}>
        <View style={[styles.disc, { backgroundColor: fill }]}>
          <AppText style={[styles.place, { color: ink }]} maxFontSizeMultiplier={1}>
            {index + 1}
          </AppText>
        </View>
        <View style={styles.texts}>
          <AppText style={[styles.title, weight]}>{message.title}</AppText>
          <AppText numberOfLines={2} style={[styles.body, quiet, weight]}>
            {message.body}
          </AppText>
          <AppText style={[styles.time, quiet, weight]}>{postedAt(message.createdDate)}</AppText>
        </View>
      </Press>
      {!!linkOf(message.hyperLinks) && (
        <Press role="link" hitSlop={space.s} onPress={onLink} style={styles.link}>
          <AppText style={[styles.linkText, { color: colors.accent }]}>Xem ngay</AppText>
          <Icon name="arrow-right" size={12} color={colors.accent} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1 },
  row: { flexDirection: 'row', gap: space.m, padding: space.l },
  disc: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  place: { fontSize: font.small, fontWeight: '700' },
  texts: { flex: 1, gap: space.xs },
  title: { fontSize: font.body + 1 },
  body: { fontSize: font.small + 1, lineHeight: 20 },
  time: { fontSize: font.small },
  unread: { fontWeight: fontWeightBold },
  link: {
    position: 'absolute',
    right: space.s,
    bottom: space.s,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
  },
  linkText: { fontSize: font.small, fontWeight: '600' },
});
