import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotDrawn } from '@/core/overlay/NotDrawn';
import { closeTopOverlay, OverlayHost } from '@/core/overlay/overlay';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { useColors } from '@/core/state/store';
import { Frame } from '@/core/view/Frame';
import { StatusIcons } from '@/core/view/StatusIcons';
import { waitForTurn, windowClosed, windowCloses } from '@/platform/windows';
import { Modal } from '@/platform/windows/Modal';
import type { Turn } from '@/platform/windows/types';

interface Props {
  visible: boolean;
  /**
   * Called when the user leaves by the back button, or closes the message that the content cannot be drawn. It makes
   * `visible` false, or asks the user first.
   */
  onClose: () => void;
  /** The back button does nothing: only the content closes it. */
  isLocked?: boolean;
  /** A card in the middle of the dimmed screen instead of a page. */
  centred?: boolean;
  children: ReactNode;
}

/** A window above all screens; dialogs, toasts and sheets that are opened meanwhile show in it. */
export function AppModal({ visible, onClose, isLocked, centred = false, children }: Props) {
  const turn = useTurn(visible);
  return (
    <Modal
      {...turn}
      transparent={centred}
      animationType={centred ? 'fade' : 'slide'}
      statusBarTranslucent
      navigationBarTranslucent
      // An iPhone ends the application if a window does not support the orientation of the screen.
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape']}
      onRequestClose={() => {
        if (!closeTopOverlay() && !isLocked) onClose();
      }}
    >
      <GestureHandlerRootView style={styles.window}>
        <OverlayHost>
          <Frame instead={() => <NotDrawn onClose={onClose} />}>
            <Page centred={centred}>{children}</Page>
          </Frame>
        </OverlayHost>
      </GestureHandlerRootView>
    </Modal>
  );
}

/** An iPhone shows one window at a time, so this one waits until the one in front has closed. */
function useTurn(isWanted: boolean) {
  const [isShown, setShown] = useState(false);
  const closing = useRef<Turn>(undefined);
  useEffect(() => {
    if (!isWanted) return;
    const turn = { begin: () => setShown(true) };
    waitForTurn(turn);
    return () => {
      setShown(false);
      closing.current = turn;
      windowCloses(turn);
    };
  }, [isWanted]);
  // On a busy phone `onDismiss` may come so late that the window is open again. It must end only the old turn.
  return { visible: isWanted && isShown, onDismiss: () => closing.current && windowClosed(closing.current) };
}

function Page({ centred, children }: Pick<Props, 'centred' | 'children'>) {
  const insets = useSafeAreaInsets();
  const { light } = useColors();
  // `KeyboardAvoidingView` replaces its own bottom padding, also while there is no keyboard.
  return (
    <View style={[styles.window, !centred && { backgroundColor: light, paddingBottom: insets.bottom }]}>
      {!centred && <StatusIcons ground={light} />}
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={useTakenHeight()}
        style={[styles.window, centred && styles.centred]}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  centred: { backgroundColor: 'rgba(0,0,0,0.2)', alignItems: 'center', justifyContent: 'center' },
});
