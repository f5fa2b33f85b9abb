import { useEffect } from 'react';
import { AccessibilityInfo, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { device } from '@/platform/device';
import { shortToast } from '@/platform/shortToast';
import { font, radius, space, touch } from '@/Themes/tokens';
import { useColors } from '../state/store';
import { AppText } from '../view/AppText';
import { readable } from '../view/readable';
import { pushStrip } from './overlay';
import { stripColor } from './StripFrame';

type Kind = 'success' | 'error';
type Position = 'top' | 'Top' | 'bottom';

/** At the bottom, a message moves nothing that is being read or pressed. */
const usual: Position = 'bottom';

export const ToastSuccess = (message: unknown, title = 'Thành công', position: Position = usual) =>
  show('success', String(message ?? ''), title, position);

/** An empty message becomes a general one, because some servers refuse without a text. */
export const ToastError = (message: unknown, title = 'Lỗi', position: Position = usual) =>
  show('error', String(message || WARNING_CONNECT_SERVER), title, position);

/** Shows a short system message about something in the background. Does nothing on an iPhone. */
export const alertToast = (text: unknown) => {
  if (device.os === 'android') shortToast(String(text ?? ''));
};

interface Shown {
  words: string;
  since: number;
  close: () => void;
}

/**
 * Milliseconds after which a message counts as read. A tap, a new screen or another message before that does not close
 * it.
 */
const glance = 800;
/** Milliseconds without a tap before a message closes, so that nothing moves under the user's finger. */
const pause = 600;
const readingTime = (words: string) => Math.max(4000, words.length * 60);

let shown: Shown[] = [];
let end: ReturnType<typeof setTimeout>;

function show(kind: Kind, message: string, title: string, position: Position) {
  const words = `${title}. ${message}`;
  const since = Date.now();
  AccessibilityInfo.announceForAccessibility(words);
  closeAll((old) => old.words !== words && since - old.since > glance);
  const same = shown.find((old) => old.words === words);
  if (same) same.since = since;
  else {
    const edge = position === 'bottom' ? 'bottom' : 'top';
    const node = <Toast kind={kind} title={title} message={message} />;
    shown.push({ words, since, close: pushStrip({ edge, node, onTouch: () => closeRead(pause) }) });
  }
  endIn(readingTime(words));
}

function closeAll(which: (one: Shown) => boolean = () => true) {
  for (const one of shown.filter(which)) one.close();
  shown = shown.filter((one) => !which(one));
}

function endIn(wait: number) {
  clearTimeout(end);
  end = setTimeout(closeAll, wait);
}

/**
 * Closes the messages after a tap or on a new screen, if the user has had time to read all of them. A message that has
 * only just come belongs to the new screen.
 */
export function closeRead(wait = 0) {
  if (shown.every(({ since }) => Date.now() - since > glance)) endIn(wait);
}

const marks = { success: '✓', error: '!' };

function Toast({ kind, message, title }: { kind: Kind; message: string; title: string }) {
  const { height } = useWindowDimensions();
  const { green, red, white } = useColors();
  // A message is mounted again when another window comes to the front. That counts as a new screen.
  useEffect(() => closeRead(), []);
  return (
    <Pressable role={kind === 'error' ? 'alert' : 'status'} onPress={() => closeAll()} style={styles.toast}>
      <View style={[styles.mark, { backgroundColor: kind === 'error' ? red : green }]}>
        <AppText style={[styles.sign, { color: white }]}>{marks[kind]}</AppText>
      </View>
      {/* A server may send a whole page as its message. */}
      <ScrollView style={{ maxHeight: height / 3 }}>
        {!!title && (
          <AppText style={[styles.title, { color: kind === 'error' ? readable(red, stripColor) : white }]}>
            {title}
          </AppText>
        )}
        {!!message && <AppText style={[styles.message, { color: white }]}>{message}</AppText>}
      </ScrollView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toast: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  mark: { width: 28, height: 28, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  sign: { fontWeight: '700' },
  title: { fontSize: font.small },
  message: { fontWeight: '700' },
});
