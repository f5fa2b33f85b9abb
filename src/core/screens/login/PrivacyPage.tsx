import { StyleSheet } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { edition } from '@/editions/config';
import { font, touch } from '@/Themes/tokens';

const page = { urlPage: edition.privacyPage, pageName: 'Chính sách bảo mật' };

/** Links to the privacy policy, to which the user agrees by signing in. */
export function PrivacyPage() {
  const { accent } = useColors();
  const { show, browser } = useBrowser();
  return (
    <>
      <Press role="link" onPress={() => show(page)} style={styles.link}>
        <AppText style={styles.text}>
          Khi đăng nhập, bạn đồng ý với <AppText style={[styles.text, { color: accent }]}>chính sách bảo mật</AppText>
        </AppText>
      </Press>
      {browser}
    </>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: touch, justifyContent: 'center' },
  text: { fontSize: font.small, textAlign: 'center' },
});
