import type { ReactNode } from 'react';
import { TabForm } from '@/components/tabs/TabForm';
import type { Navigation } from '@/core/navigation/navigation';
import { PhotoItems } from '@/photos/groups/PhotoItems';

interface Props {
  navigation: Navigation;
  /** 1: no photo is taken any more. */
  Status: number;
  children: ReactNode;
}

const entries = { key: 'first', title: 'Nhập Liệu' };
const photos = { key: 'second', title: 'Hình Ảnh' };

/** The two pages of a report: what is entered, and the photos of its settings. */
export const EntriesAndPhotos = ({ navigation, Status, children }: Props) => (
  <TabForm
    routes={[entries, photos]}
    positionTabBar="bottom"
    swipeEnabled={false}
    renderScene={({ key }) =>
      key === entries.key ? (
        children
      ) : (
        <PhotoItems navigation={navigation} route={{ name: key, params: { Status } }} usedHeader={false} />
      )
    }
  />
);
