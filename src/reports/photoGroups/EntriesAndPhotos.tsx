import { type ReactNode, use, useEffect } from 'react';
import { FaultPlace } from '@/components/form/fault';
import { TabForm } from '@/components/tabs/TabForm';
import { emit } from '@/core/events/events';
import type { Navigation } from '@/core/navigation/navigation';
import { PhotoItems } from './PhotoItems';

interface Props {
  navigation: Navigation;
  /** 1: no photo is taken any more. */
  Status: number;
  children: ReactNode;
}

const entries = { key: 'first', title: 'Nhập Liệu' };
const photos = { key: 'second', title: 'Hình Ảnh' };

/** The two pages of a report: what is entered, and the photos of its settings. */
export function EntriesAndPhotos({ navigation, Status, children }: Props) {
  const fault = use(FaultPlace);
  useEffect(() => {
    if (fault) emit('JUMP_TOTAB', fault.at.row || fault.at.field ? 0 : 1);
  }, [fault]);
  return (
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
}
