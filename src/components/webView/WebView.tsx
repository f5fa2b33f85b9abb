import { WebView as PhoneView } from 'react-native-webview';
import type { WebViewProps } from './types';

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
  return (
    <PhoneView
      source={html === undefined ? { uri: url ?? 'about:blank' } : { html }}
      incognito={isPrivate}
      javaScriptEnabled
      domStorageEnabled
      allowsLinkPreview
      bounces={false}
      setBuiltInZoomControls={false}
      setDisplayZoomControls={false}
      scalesPageToFit={fitsPage}
      injectedJavaScript={viewport && setViewport(viewport)}
      onLoadStart={() => onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onLoadProgress={({ nativeEvent }) => nativeEvent.progress === 1 && onLoading?.(false)}
      onHttpError={({ nativeEvent }) => onFail?.(nativeEvent.statusCode)}
      onError={() => onFail?.()}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      style={style}
    />
  );
}
