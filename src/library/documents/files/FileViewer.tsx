import { useState } from 'react';
import { View } from 'react-native';
import { LoadingCover } from '@/components/browser/LoadingCover';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { WebView } from '@/components/webView/WebView';
import { plainAlert } from '@/core/overlay/dialogs';

export interface OpenFile {
  address: string;
  name: string | null;
}

interface Props {
  file: OpenFile;
  onClose: () => void;
}

export function FileViewer({ file: { address, name }, onClose }: Props) {
  const [isLoading, setLoading] = useState(true);
  const fail = () => {
    setLoading(false);
    plainAlert('Không thể tải trang!');
  };
  return (
    <>
      <HeaderCustom title={name} iconLeft="times" leftFunc={onClose} />
      <View style={{ flex: 1 }}>
        <WebView url={address} fitsPage onLoading={setLoading} onFail={fail} />
        {isLoading && <LoadingCover />}
      </View>
    </>
  );
}
