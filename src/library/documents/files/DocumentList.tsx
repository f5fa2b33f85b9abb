import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { AppModal } from '@/components/modal/AppModal';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { DocumentFile, DocumentItem } from '@/storage/library/documents';
import { addressOf, isPicture } from './address';
import { DocumentRow } from './DocumentRow';
import { FileViewer, type OpenFile } from './FileViewer';

interface Params {
  titlePage?: string | null;
  documentData?: DocumentItem[];
}

/** The documents of a group, whose files open above the list. */
export function DocumentList({ navigation, route: { params } }: ScreenProps<Params | undefined>) {
  const [file, setFile] = useState<OpenFile>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const view = ({ DocumentName }: DocumentItem, chosen: DocumentFile) => {
    const address = addressOf(chosen);
    if (!address) return ToastError('Chưa hỗ trợ', 'Chưa có định dạng hỗ trợ xem file');
    if (isPicture(chosen)) return viewPhotos([{ photoPath: address }]);
    setFile({ address, name: DocumentName });
    setOpen(true);
  };
  return (
    <Page>
      <HeaderCustom title={params?.titlePage ?? 'Tài liệu'} leftFunc={navigation.goBack} />
      <GroupedList
        rows={params?.documentData ?? []}
        renderRow={(document, index) => (
          <DocumentRow document={document} index={index + 1} onView={(chosen) => view(document, chosen)} />
        )}
        empty="Không Có Dữ Liệu"
      />
      <AppModal visible={isOpen} onClose={close}>
        {file && <FileViewer file={file} onClose={close} />}
      </AppModal>
    </Page>
  );
}
