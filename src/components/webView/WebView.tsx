import { useRef, useState } from 'react';
import { WebView as PhoneView } from 'react-native-webview';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { device } from '@/platform/device';
import { openAddress } from '@/platform/outside';
import { PageError } from '../browser/PageError';
import { answerTo } from './pageRequest';
import type { WebViewProps } from './types';
import { useAddress } from './useAddress';

/** Milliseconds after a press in which the page may open another application. */
const pressLasts = 2000;

/** Milliseconds in which a page that ends its process again counts as too heavy for the phone. */
const tooSoon = 60_000;

const setViewport = (content: string) => `
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = ${JSON.stringify(content)};
  document.head.appendChild(meta);
  true;`;

export function WebView({
  url,
  html,
  isPrivate,
  fitsPage = false,
  viewport,
  onLoading,
  onFail,
  onMessage,
  style,
}: WebViewProps) {
  const address = useAddress(url, onFail);
  const pressedAt = useRef(0);
  const [startedAt, start] = useState(0);
  // A phone that needs memory ends the process that draws the page, mostly while the application is in the background.
  // The view then stays blank, so a new one loads the page again.
  const renew = () => (Date.now() - startedAt > tooSoon ? start(Date.now()) : onFail?.());
  const mayLoad = ({ url: asked }: { url: string }) => {
    const answer = answerTo(asked, Date.now() - pressedAt.current < pressLasts);
    if (answer === 'system') openAddress(asked).catch((error) => console.log(`link of a page: ${error}`));
    return answer === 'load';
  };
  return (
    <PhoneView
      key={startedAt}
      // Without a valid address the page is empty. An iPhone ends the application if it gets "about:blank" instead.
      source={address === undefined ? { html: html ?? '' } : { uri: address }}
      // Without this list the view itself hands all other addresses to the system.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      // Otherwise Android opens new windows of a page outside the application, without asking.
      setSupportMultipleWindows={false}
      onTouchStart={() => {
        pressedAt.current = Date.now();
      }}
      incognito={isPrivate}
      javaScriptEnabled
      domStorageEnabled
      allowsLinkPreview
      bounces={false}
      setBuiltInZoomControls={false}
      setDisplayZoomControls={false}
      scalesPageToFit={fitsPage}
      injectedJavaScript={viewport && setViewport(viewport)}
      // Android also reports a start when a page only changes its address, as many do at each of their steps. Then
      // nothing loads, so no end may follow.
      onLoadStart={({ nativeEvent }) => (nativeEvent.loading || device.os === 'ios') && onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onLoadProgress={({ nativeEvent }) => nativeEvent.progress === 1 && onLoading?.(false)}
      onHttpError={({ nativeEvent }) => onFail?.(nativeEvent.statusCode)}
      onError={() => onFail?.()}
      onRenderProcessGone={renew}
      onContentProcessDidTerminate={renew}
      renderError={() => <PageError text={WARNING_CONNECT_SERVER} />}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      style={style}
    />
  );
}
