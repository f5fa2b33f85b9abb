import type { ScreenProps } from '@/core/navigation/navigation';
import { ReportPage } from '../../kit/frame/ReportPage';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { BrandCounts } from './BrandCounts';
import { byCategory, bySubCategory, type CountForm } from './forms';
import { useBrandCounts } from './useBrandCounts';

const pages = [
  { key: 'first', title: 'Nhập liệu' },
  { key: 'second', title: 'Hình ảnh' },
];

function CountsWithPhotos({ navigation, kind }: ScreenProps & { kind: CountForm }) {
  const { report, isLoading, ...counts } = useBrandCounts(kind);
  return (
    <ReportPage navigation={navigation} report={report} isLoading={isLoading}>
      <EntriesAndPhotos navigation={navigation} isClosed={report.isClosed} pages={pages}>
        <BrandCounts {...kind} {...counts} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}

/** How many products of each category the other brands show, with photos. */
export const DisplayCompetitorReport = (screen: ScreenProps) => <CountsWithPhotos {...screen} kind={byCategory} />;
/** Like `DisplayCompetitorReport`, but by sub-category. */
export const DisplayCompetitorReport_MD = (screen: ScreenProps) => (
  <CountsWithPhotos {...screen} kind={bySubCategory} />
);
