import { useState } from 'react';
import { ModalNotify } from '@/components/notice/ModalNotify';
import { AppText } from '@/core/view/AppText';
import { LinkButton } from './LinkButton';

/** Shows what the company wants an employee to know before the request. */
export function Notice({ text }: { text: string }) {
  const [isShown, setShown] = useState(false);
  return (
    <>
      <LinkButton icon="info-circle" title="Lưu ý trước khi gửi" onPress={() => setShown(true)} />
      <ModalNotify visible={isShown} handleVisibleModal={setShown} messager={<AppText>{text}</AppText>} />
    </>
  );
}
