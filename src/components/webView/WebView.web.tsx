import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';
import { useAddress } from './useAddress';

const bridge = '<script>window.ReactNativeWebView={postMessage:(text)=>parent.postMessage(text,"*")}</script>';
/** HTML from the server must not read the data that this application stores in the browser. */
const apartFromUs = 'allow-scripts allow-forms allow-popups';
// Gives the frame a storage of its own, which is deleted with it.
const apart = { credentialless: '' };

/** Shows the page in an iframe. That does not report failures, so the address is also fetched separately. */
export function WebView({ url, html, isPrivate, onLoading, onFail, onMessage, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = useAddress(url, onFail);

  const start = useEffectEvent(() => onLoading?.(true));
  const fail = useEffectEvent((status?: number) => {
    onLoading?.(false);
    onFail?.(status);
  });
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useEffect(() => {
    start();
    if (!address) return;
    const asked = new AbortController();
    void statusOf(address, asked.signal).then((status) => {
      if (!asked.signal.aborted && status !== 200) fail(status);
    });
    return () => asked.abort();
  }, [address]);

  return (
    <View style={[{ flex: 1, backgroundColor: '#fff' }, style]}>
      <iframe
        ref={frame}
        title="web"
        src={address}
        srcDoc={html === undefined ? undefined : bridge + html}
        sandbox={html === undefined ? undefined : apartFromUs}
        onLoad={() => onLoading?.(false)}
        style={{ width: '100%', height: '100%', border: 0 }}
        {...(isPrivate && apart)}
      />
    </View>
  );
}

/**
 * Returns 200 for a page that exists, and for one whose server hides its status from other sites. Undefined if the
 * server can't be reached.
 */
async function statusOf(url: string, signal: AbortSignal): Promise<number | undefined> {
  try {
    const reply = await fetch(url, { signal });
    return reply.ok ? 200 : reply.status;
  } catch {
    return fetch(url, { signal, mode: 'no-cors' }).then(
      () => 200,
      () => undefined,
    );
  }
}
