import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Spinner } from '@/components/loading/Spinner';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageAction2 } from '@/core/overlay/dialogs';
import { useUnsaved } from '@/core/view/unsaved';
import { turnScreen } from '@/platform/orientation';
import { Video } from '@/platform/video';
import { space } from '@/Themes/tokens';
import { ControlPanel } from './ControlPanel';
import { useViewing, type Viewing } from './useViewing';

interface Params extends Viewing {
  urlVideo: string;
}

/** Plays a training video. Users who have not viewed enough of it yet can't skip parts. */
export function VideoPlay({ navigation, route: { params } }: ScreenProps<Params>) {
  const insets = useSafeAreaInsets();
  const viewing = useViewing(params);
  const { video, state, isPlaying, hasViewed, pause, play, events } = viewing;
  const panel = usePanel(isPlaying);
  // A restart of the application would lose how much was viewed.
  useUnsaved(true);
  useLandscape(pause);

  const close = () => {
    pause();
    if (hasViewed || state !== 'ready') return navigation.goBack();
    MessageAction2('Bạn chưa xem hết video, có muốn thoát màn hình xem video không?', navigation.goBack, play);
  };
  return (
    <View style={styles.page}>
      <StatusBar hidden />
      <Video ref={video} url={params.urlVideo} {...events} style={StyleSheet.absoluteFill} />
      <Pressable aria-label="Điều khiển video" onPress={panel.toggle} style={StyleSheet.absoluteFill} />
      {state === 'loading' && <Spinner size={50} width={5} color="#fff" />}
      {state === 'ready' && panel.isOpen && <ControlPanel {...viewing} />}
      <View style={[styles.close, { top: insets.top + space.l, right: insets.right + space.l }]}>
        <ButtonAction iconName="close" onPress={close} />
      </View>
    </View>
  );
}

const panelStays = 10_000;

/** During playback, the controls disappear after some time. A tap on the video shows or hides them. */
function usePanel(isPlaying: boolean) {
  const [isWanted, setWanted] = useState(true);
  const leaves = isPlaying && isWanted;
  useEffect(() => {
    if (!leaves) return;
    const timer = setTimeout(() => setWanted(false), panelStays);
    return () => clearTimeout(timer);
  }, [leaves]);
  return { isOpen: isWanted || !isPlaying, toggle: () => isPlaying && setWanted(!isWanted) };
}

/** Turns the screen to landscape while it is in front. When another screen covers it, the video is paused. */
function useLandscape(pause: () => void) {
  const isInFront = useIsFocused();
  const leave = useEffectEvent(pause);
  useEffect(() => {
    if (!isInFront) return;
    void turnScreen('landscape');
    return () => {
      leave();
      void turnScreen('portrait');
    };
  }, [isInFront]);
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  close: { position: 'absolute' },
});
