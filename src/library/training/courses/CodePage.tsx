import { ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Button } from '@/components/view/Button';
import { EmptyState } from '@/components/view/EmptyState';
import { onShareLocalFile } from '@/core/files/share';
import { ToastSuccess } from '@/core/overlay/toasts';
import { copyText } from '@/platform/outside';
import { radius, space } from '@/Themes/tokens';

/** The link of a training, to be scanned, copied or shared. */
export function CodePage({ link }: { link: unknown }) {
  if (typeof link !== 'string' || !link) return <EmptyState icon="qrcode" text="Khóa đào tạo chưa có đường dẫn" />;
  const copy = () => copyText(link).then(() => ToastSuccess('Đã sao chép liên kết'));
  const share = () => onShareLocalFile({ title: 'Đường dẫn đào tạo', message: link, url: link });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {/* Scanners need a light edge around the code, also with the dark palette. */}
      <View role="img" aria-label="Mã QR của khóa đào tạo" style={styles.code}>
        <QRCode value={link} size={270} />
      </View>
      <View style={styles.buttons}>
        <Button kind="quiet" icon="copy" title="Sao chép liên kết" onPress={copy} />
        <Button kind="quiet" icon="share-alt" title="Chia sẻ" onPress={share} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space.xl, padding: space.l },
  code: { padding: 15, borderRadius: radius.m, backgroundColor: '#fff' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.m },
});
