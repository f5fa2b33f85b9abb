import type { ReactNode } from 'react';
import { TabForm } from '@/components/tabs/TabForm';
import type { Navigation } from '@/core/navigation/navigation';
import { PhotoItems } from './PhotoItems';

interface Props {
  navigation: Navigation;
  /** No photo is taken any more. */
  isClosed: boolean;
  /** The tabs, shown above the pages. Default: one for entries and one for photos, below the pages. */
  pages?: readonly ReportTab[];
  children: ReactNode;
}

export interface ReportTab {
  key: string;
  title: string;
}

const entries = 'first';
const both: ReportTab[] = [
  { key: entries, title: 'Nhập Liệu' },
  { key: 'second', title: 'Hình Ảnh' },
];

/** The two pages of a report: what is entered, and the photos of its settings. */
export function EntriesAndPhotos({ navigation, isClosed, pages, children }: Props) {
  return (
    <TabForm
      routes={pages ?? both}
      positionTabBar={pages ? 'top' : 'bottom'}
      swipeEnabled={false}
      pageOf={(at) => (at.row || at.field ? 0 : 1)}
      renderScene={({ key }) =>
        key === entries ? (
          children
        ) : (
          <PhotoItems
            navigation={navigation}
            route={{ name: key, params: { Status: isClosed ? 1 : 0 } }}
            usedHeader={false}
          />
        )
      }
    />
  );
}
