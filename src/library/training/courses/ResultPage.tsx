import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageError } from '@/components/browser/PageError';
import { Spinner } from '@/components/loading/Spinner';
import { Button } from '@/components/view/Button';
import { noZoom } from '@/components/webView/noZoom';
import { WebView } from '@/components/webView/WebView';
import { useColors } from '@/core/state/store';
import { device } from '@/platform/device';

/**
 * A web page with the results of a training, which change while it is open. It can't be pulled down to refresh, so
 * there is a button.
 */
export function ResultPage({ link }: { link: string | null | undefined }) {
  const { accent } = useColors();
  const [loads, setLoads] = useState(0);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const renew = () => {
    setFailed(false);
    setLoads(loads + 1);
  };
  return (
    <View style={styles.page}>
      <Button kind="plain" icon="redo" title="Cập nhật lại kết quả" onPress={renew} />
      {hasFailed ? (
        <PageError />
      ) : (
        <WebView
          key={loads}
          url={link ?? ''}
          fitsPage={device.os === 'ios'}
          viewport={noZoom}
          onLoading={setLoading}
          onFail={() => setFailed(true)}
        />
      )}
      {isLoading && !hasFailed && (
        <View pointerEvents="none" style={styles.loading}>
          <Spinner size={50} width={5} color={accent} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
