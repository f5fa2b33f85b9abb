import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { WebViewUI } from '@/components/browser/WebViewUI';
import { AppModal } from '@/components/modal/AppModal';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { AppStoreURL } from '@/editions/config';
import { font, touch } from '@/Themes/tokens';

/** What the user agrees to, with the page behind it. */
export function PrivacyPage() {
  const { accent } = useColors();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Pressable role="link" onPress={() => setOpen(true)} style={styles.link}>
        <AppText style={styles.text}>
          Khi đăng nhập, bạn đồng ý với <AppText style={[styles.text, { color: accent }]}>chính sách bảo mật</AppText>
        </AppText>
      </Pressable>
      <AppModal visible={open}>
        <WebViewUI
          urlPage={`${AppStoreURL}/privacyvn.html`}
          pageName="Chính sách bảo mật"
          onClose={() => setOpen(false)}
        />
      </AppModal>
    </>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: touch, justifyContent: 'center' },
  text: { fontSize: font.small, textAlign: 'center' },
});
