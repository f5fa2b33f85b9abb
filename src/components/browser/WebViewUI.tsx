import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { Spinner } from '@/components/loading/Spinner';
import { noZoom } from '@/components/webView/noZoom';
import { WebView } from '@/components/webView/WebView';
import { Message } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { LoadingCover } from './LoadingCover';
import { PageError } from './PageError';
import { shownAddress } from './shownAddress';

interface Props {
  urlPage: string;
  pageName?: string | null;
  /** The user confirmed closing. */
  onClose: () => void;
}

/** The in-app browser, to be placed in a full-screen modal. */
export function WebViewUI({ urlPage, pageName, onClose }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const [failure, setFailure] = useState<{ status?: number }>();
  const [isLoading, setLoading] = useState(false);
  const close = () => Message('Thông báo', 'Bạn muốn thoát khỏi trang này?', onClose);

  return (
    <View style={[styles.page, { backgroundColor: colors.light, paddingTop: insets.top }]}>
      <View style={[styles.bar, { borderColor: colors.surface }]}>
        <AppText role="heading" numberOfLines={2} style={styles.name}>
          {pageName}
        </AppText>
        <Press aria-label="Đóng" onPress={close} style={styles.close}>
          <Icon name="close" type="ionicon" size={28} />
        </Press>
      </View>
      {failure ? (
        <PageError detail={failure.status ? undefined : shownAddress(urlPage)} />
      ) : (
        <WebView
          url={urlPage}
          isPrivate
          viewport={noZoom}
          onLoading={setLoading}
          onFail={(status) => setFailure({ status })}
        />
      )}
      {isLoading && !failure && <BriefCover />}
    </View>
  );
}

/** Covers the title bar too. After ten seconds only a spinner remains, so that the user can close a page that hangs. */
function BriefCover() {
  const { accent } = useColors();
  const [hangs, setHangs] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHangs(true), 10_000);
    return () => clearTimeout(timer);
  }, []);
  if (!hangs) return <LoadingCover />;
  return (
    <View pointerEvents="none" style={styles.hanging}>
      <Spinner size={50} width={5} color={accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { minHeight: 50, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  name: { width: '80%', paddingLeft: space.l, fontSize: font.body, fontWeight: '600' },
  hanging: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  close: { minWidth: touch, minHeight: touch, marginLeft: 'auto', alignItems: 'center', justifyContent: 'center' },
});
