import { useState } from 'react';
import { View } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingCover } from '@/components/browser/LoadingCover';
import { PageError } from '@/components/browser/PageError';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { noZoom } from '@/components/webView/noZoom';
import { WebView } from '@/components/webView/WebView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { useColors } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { device } from '@/platform/device';

/** Menus set `urlPage` and `pageName`, push links `link` and `titlePage`. */
interface Params {
  urlPage?: string;
  pageName?: string;
  link?: string;
  titlePage?: string;
}

/** One web page in a full screen. */
export function WebViewScreen({ navigation, route: { params } }: ScreenProps<Params>) {
  const { light } = useColors();
  const { bottom } = useSafeAreaInsets();
  const url = params.urlPage ?? params.link;
  const [failure, setFailure] = useState<{ url?: string; status: number }>();
  // The link of a message may lead to another page while this one is open.
  const status = failure && failure.url === url ? failure.status : 200;
  const [isLoading, setLoading] = useState(true);
  // The user may have answered half of a test in the page.
  useUnsaved(true);
  return (
    <View style={{ flex: 1, backgroundColor: light, paddingBottom: bottom }}>
      <HeaderCustom title={params.pageName ?? params.titlePage} iconLeft="arrow-left" leftFunc={navigation.goBack} />
      <KeyboardAvoidingView
        behavior="padding"
        // On an iPhone, the web view itself keeps its fields above the keyboard.
        enabled={device.os === 'android'}
        keyboardVerticalOffset={useTakenHeight()}
        style={{ flex: 1 }}
      >
        {status === 200 ? (
          <WebView
            url={url}
            fitsPage
            viewport={noZoom}
            onLoading={setLoading}
            onFail={(code = 500) => setFailure({ url, status: code })}
          />
        ) : (
          <PageError text={status === 404 ? undefined : 'Lỗi truy cập'} detail={`Mã lỗi ${status}`} />
        )}
        {isLoading && status === 200 && <LoadingCover />}
      </KeyboardAvoidingView>
    </View>
  );
}
