import type { ScreenProps } from '@/core/navigation/navigation';
import { GetListDocument } from '@/storage/library/documents';
import { GroupPage } from './GroupPage';

/** The documents for all employees, and the training videos. */
export const DocumentGroup = ({ navigation }: ScreenProps) => (
  <GroupPage
    load={GetListDocument}
    onBack={navigation.goBack}
    onOpen={({ ref_Name }, content) =>
      ref_Name === 'Video'
        ? navigation.navigate('video', { ...content, formType: 'DOCUMENT' })
        : navigation.navigate('documentlist', content)
    }
  />
);
