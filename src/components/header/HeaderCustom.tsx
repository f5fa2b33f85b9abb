import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { Spinner } from '@/components/loading/Spinner';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { StatusIcons } from '@/core/view/StatusIcons';
import { fontWeightBold } from '@/Themes/sizes';
import { bar, font, radius, space, touch } from '@/Themes/tokens';
import { headerColors } from './headerColors';

/** `rightFunc={!isLocked && send}` shows the button only while it may be used. */
type Action = (() => void) | false | null;

export interface HeaderProps {
  title?: string | null;
  /** Highlights the title, because something is wrong. */
  isHighLight?: boolean;
  /** A smaller line under the title. */
  subTitle?: string | null;
  /** The left button exists only with this. */
  leftFunc?: Action;
  iconLeft?: string;
  leftType?: string;
  /** Makes the title a button, with `iconMiddle` before it. */
  middleFunc?: Action;
  iconMiddle?: string;
  /** The right button exists only with this. */
  rightFunc?: Action;
  iconRight?: string | null;
  rightType?: string;
  /** Text beside the right icon. */
  titleRight?: string | null;
  /** A number in a badge on the right icon, such as that of unread messages. */
  countNotify?: number | null;
  /** Uses the colours of the edition's home screen. */
  isHome?: boolean;
  /** The right button ignores taps. */
  disabled?: boolean;
  /** The action of the right button is running. The button says so and ignores presses. */
  busy?: boolean;
}

const iconSize = 21;
const busyTexts: Record<string, string> = { save: 'Đang lưu', 'arrow-right': 'Đang tải' };

export function HeaderCustom({
  title,
  isHighLight = false,
  subTitle,
  leftFunc,
  iconLeft = 'chevron-left',
  leftType,
  middleFunc,
  iconMiddle,
  rightFunc,
  iconRight,
  rightType,
  titleRight,
  countNotify,
  isHome = false,
  disabled = false,
  busy = false,
}: HeaderProps) {
  const insets = useSafeAreaInsets();
  const colors = useColors();
  const { background, content, aside, badge, count } = headerColors(colors, isHome);
  // Red letters would not stand out from most bars.
  const alarm = { backgroundColor: colors.light, color: readable(colors.danger, colors.light) };
  const heading = !!title && (
    <AppText
      role="heading"
      style={[
        styles.title,
        { color: content },
        isHighLight && [styles.alarm, alarm],
        !!middleFunc && { flexShrink: 1 },
      ]}
      numberOfLines={middleFunc ? undefined : 2}
    >
      {title}
    </AppText>
  );
  const unread = countNotify ?? 0;
  const busyText = busy && (busyTexts[iconRight ?? ''] ?? 'Đang gửi');
  return (
    <View style={[styles.bar, { backgroundColor: background, paddingTop: insets.top }]}>
      <StatusIcons ground={background} />
      <View style={styles.row}>
        <View style={styles.side}>
          {leftFunc && (
            <Press aria-label={iconLabel(iconLeft)} onPress={() => leftFunc()} style={styles.button}>
              <Icon name={iconLeft} type={leftType} size={iconSize} color={content} />
            </Press>
          )}
        </View>
        <View style={styles.middle}>
          {middleFunc ? (
            <Press onPress={() => middleFunc()} style={styles.titleButton}>
              {!!iconMiddle && <Icon name={iconMiddle} size={iconSize} color={content} />}
              {heading}
            </Press>
          ) : (
            heading
          )}
          {!!subTitle && <AppText style={[styles.subTitle, { color: content }]}>{subTitle}</AppText>}
        </View>
        <View style={styles.side}>
          {rightFunc && (
            <Press
              aria-label={busyText || titleRight || iconLabel(iconRight)}
              aria-busy={busy}
              disabled={disabled || busy}
              onPress={() => rightFunc()}
              style={[styles.button, styles.right, disabled && { opacity: 0.5 }]}
            >
              {busyText && <Busy text={busyText} color={content} />}
              {!busy && !!iconRight && (
                <View>
                  <Icon name={iconRight} type={rightType} size={iconSize} color={content} />
                  {unread > 0 && (
                    <View style={[styles.badge, { backgroundColor: badge }]}>
                      <AppText style={[styles.count, { color: count }]} maxFontSizeMultiplier={1}>
                        {unread > 99 ? '99+' : unread}
                      </AppText>
                    </View>
                  )}
                </View>
              )}
              {!busy && !!titleRight && (
                <AppText style={[styles.title, { color: aside }]} numberOfLines={1}>
                  {titleRight}
                </AppText>
              )}
            </Press>
          )}
        </View>
      </View>
    </View>
  );
}

const Busy = ({ text, color }: { text: string; color: string }) => (
  <View style={styles.busy}>
    <Spinner size={18} width={2} color={color} />
    <AppText maxFontSizeMultiplier={1} numberOfLines={1} style={[styles.busyText, { color }]}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  bar: { width: '100%', zIndex: 1 },
  row: { flexDirection: 'row', minHeight: bar, alignItems: 'stretch' },
  side: { minWidth: '20%' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: space.xs },
  button: { flex: 1, minHeight: touch, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.l },
  right: { justifyContent: 'flex-end', gap: space.s },
  // No wider than the column, so that the title stays where it is.
  busy: { alignItems: 'center', gap: 2, marginHorizontal: -space.s },
  busyText: { fontSize: font.tiny },
  titleButton: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  title: { fontSize: font.body, fontWeight: fontWeightBold, textAlign: 'center' },
  alarm: { borderRadius: radius.s, paddingHorizontal: space.s, overflow: 'hidden' },
  subTitle: { fontSize: font.small, fontStyle: 'italic', textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: -10,
    right: -10,
    minWidth: 20,
    height: 20,
    paddingHorizontal: space.xs,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: font.tiny, fontWeight: '700' },
});
