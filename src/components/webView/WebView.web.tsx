import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';
import { useAddress } from './useAddress';

const bridge = '<script>window.ReactNativeWebView={postMessage:(text)=>parent.postMessage(text,"*")}</script>';
/** A text of the server's must not read what this page keeps. */
const apartFromUs = 'allow-scripts allow-forms allow-popups';
// Storage of its own that ends with the frame.
const apart = { credentialless: '' };

/** A frame. It doesn't tell whether its page failed, so the address is asked for once more beside it. */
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

/** 200 for a page that is there, or whose server keeps its status from other sites. */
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
