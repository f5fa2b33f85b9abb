import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { LoadingView } from '@/components/loading/LoadingView';
import { Button } from '@/components/view/Button';
import { WebView } from '@/components/webView/WebView';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type InAppAction, isField } from './inAppActions';
import { inAppPage } from './inAppPage';
import { useInApp } from './useInApp';

interface Props {
  inAppId: number;
  /** 1 when the user opens the message from the list, 0 when it opens by itself. */
  isViewDetail?: 0 | 1;
  /** Hides the full-screen modal that shows the message. */
  close: () => void;
}

/** A page that the employee is asked to read, with buttons that unlock after a while. */
export const InAppMess = (props: Props) => <Message key={props.inAppId} {...props} />;

function Message({ inAppId, isViewDetail = 0, close }: Props) {
  const insets = useSafeAreaInsets();
  const { surface } = useColors();
  const { message, actions, feedback, setFeedback, postLog, openLink } = useInApp(inAppId, isViewDetail, close);
  const [isLoading, setLoading] = useState(true);

  return (
    <View style={[styles.page, { backgroundColor: surface, paddingTop: insets.top }]}>
      <View style={styles.bar}>
        <AppText role="heading" numberOfLines={2} style={styles.title}>
          {message?.title || 'InApp'}
        </AppText>
        {!actions.length && <ButtonAction iconName="close" sizeView={32} iconSize={20} onPress={close} />}
      </View>
      <View style={styles.content}>
        {message && <WebView html={inAppPage(message)} onLoading={setLoading} onMessage={openLink} />}
        <LoadingView isLoading={isLoading} styles={StyleSheet.absoluteFill} />
      </View>
      <ToolKit actions={actions} feedback={feedback} onFeedback={setFeedback} onRead={postLog} onSkip={close} />
    </View>
  );
}

interface ToolKitProps {
  actions: readonly InAppAction[];
  feedback: string;
  onFeedback: (text: string) => void;
  onRead: () => unknown;
  onSkip: () => void;
}

function ToolKit({ actions, feedback, onFeedback, onRead, onSkip }: ToolKitProps) {
  if (!actions.length) return null;
  return (
    <View style={styles.tools}>
      {actions.filter(isField).map(({ label }) => (
        <FormGroup
          key={label}
          editable
          multiline
          blurOnSubmit={false}
          title={label}
          placeholder={`Nhập ${label}`}
          value={feedback}
          handleChangeForm={onFeedback}
        />
      ))}
      <View style={styles.buttons}>
        {actions
          .filter((action) => !isField(action))
          .map((action) => (
            <TimedButton key={action.label} {...action} onPress={action.name === 'SkipButton' ? onSkip : onRead} />
          ))}
      </View>
    </View>
  );
}

/** Counts its waiting time down before it can be pressed. */
function TimedButton({ name, label, timer = 0, onPress }: InAppAction & { onPress: () => unknown }) {
  const [left, setLeft] = useState(timer);
  useEffect(() => {
    if (left <= 0) return;
    const tick = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(tick);
  }, [left]);
  return (
    <Button
      title={left > 0 ? String(left) : label}
      kind={name === 'ReadButton' ? 'primary' : 'quiet'}
      disabled={left > 0}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    minHeight: touch + space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
  },
  title: { flex: 1, fontSize: font.title, fontWeight: '700' },
  content: { flex: 1, marginHorizontal: space.l, borderRadius: radius.m, overflow: 'hidden', backgroundColor: '#fff' },
  tools: { padding: space.l, gap: space.m },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
  button: { flex: 1 },
});
