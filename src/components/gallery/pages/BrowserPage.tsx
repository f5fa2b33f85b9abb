import { useState } from 'react';
import { View } from 'react-native';
import { WebViewUI } from '@/components/browser/WebViewUI';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import { WebView } from '@/components/webView/WebView';
import { AppText } from '@/core/view/AppText';
import { URLDEFAULT } from '@/editions/config';
import { Example, Examples } from '../Examples';

const html = `<body style="font-family:sans-serif"><p>Trang trong ứng dụng</p>
  <button onclick="ReactNativeWebView.postMessage('xin chào')">Gửi lời chào</button></body>`;

const addresses = {
  'Trang của máy chủ': URLDEFAULT,
  'Trang không có': `${URLDEFAULT}khong-co?appShare=secret`,
  'Máy chủ không trả lời': 'http://127.0.0.1:9/form?appShare=secret',
};

export function BrowserPage() {
  const [message, setMessage] = useState('');
  const [address, setAddress] = useState<string>();
  return (
    <Examples>
      <Example title="WebView">
        <View style={{ height: 120 }}>
          <WebView html={html} onMessage={setMessage} />
        </View>
        <AppText>{`Trang nói: ${message}`}</AppText>
      </Example>
      <Example title="WebViewUI">
        {Object.entries(addresses).map(([title, url]) => (
          <Button key={title} kind="quiet" title={title} onPress={() => setAddress(url)} />
        ))}
      </Example>
      <AppModal visible={!!address} isLocked onClose={() => setAddress(undefined)}>
        <WebViewUI urlPage={address ?? ''} pageName="Điều khoản & chính sách" onClose={() => setAddress(undefined)} />
      </AppModal>
    </Examples>
  );
}
