import { isValidElement, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  visible?: boolean;
  titleNotify?: string | null;
  /** A text or an element. With `isMessageView` it may be a function that returns one. */
  messager?: ReactNode | (() => ReactNode);
  isMessageView?: boolean;
  /** False leaves the card without a button: only the caller closes it. */
  isUseButton?: boolean;
  /** "Từ chối" and "Đồng ý" instead of one button. */
  isChoose?: boolean;
  titleConfirm?: string;
  /** The first button closed the card. */
  handleVisibleModal?: (visible: false) => void;
  /** "Đồng ý" was pressed; the card stays until `visible` is false. */
  handleOnAgree?: () => void;
}

export function ModalNotify({
  visible = false,
  titleNotify,
  messager,
  isMessageView = false,
  isUseButton = true,
  isChoose = false,
  titleConfirm = 'OK',
  handleVisibleModal,
  handleOnAgree,
}: Props) {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const message = isMessageView && typeof messager === 'function' ? messager() : (messager as ReactNode);
  const [shown, setShown] = useState(visible);
  const [asked, setAsked] = useState(visible);
  if (asked !== visible) {
    setAsked(visible);
    setShown(visible);
  }
  const close = () => {
    setShown(false);
    handleVisibleModal?.(false);
  };
  return (
    <AppModal visible={shown} isLocked onClose={close} centred>
      <View
        role="alertdialog"
        aria-modal
        style={[styles.card, { backgroundColor: colors.light, borderColor: colors.surface }]}
      >
        <AppText style={styles.title}>{titleNotify || 'Thông Báo'}</AppText>
        <ScrollView style={styles.body} contentContainerStyle={{ alignItems: 'center' }}>
          {isValidElement(message) ? message : <AppText style={styles.message}>{message}</AppText>}
        </ScrollView>
        {isUseButton && (
          <View style={[styles.buttons, { width: width * 0.7 }]}>
            <Button
              kind="quiet"
              title={isChoose ? 'Từ chối' : titleConfirm}
              onPress={close}
              style={{ width: width * (isChoose ? 0.3 : 0.6) }}
            />
            {isChoose && (
              <Button kind="quiet" title="Đồng ý" onPress={() => handleOnAgree?.()} style={{ width: width * 0.3 }} />
            )}
          </View>
        )}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  card: {
    maxWidth: '90%',
    maxHeight: '85%',
    alignItems: 'center',
    gap: space.s,
    padding: space.l,
    borderRadius: radius.l,
    borderWidth: 1,
    boxShadow: shadow.raised,
  },
  title: { fontSize: 18, fontWeight: '600', textAlign: 'center' },
  // What is too long scrolls, so that the buttons stay on the screen.
  body: { alignSelf: 'stretch', flexGrow: 0 },
  message: { textAlign: 'center', lineHeight: 22 },
  buttons: { minHeight: 50, flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 20 },
});
