import type { Navigation } from '@/core/navigation/navigation';
import { GroupItemView } from '../../parts/tree/GroupItemView';
import type { DetailGroup } from '../../parts/tree/rows';
import { DetailsPage } from './DetailsPage';
import type { GroupedDetail } from './useDisplayDetails';

/** What a store displays, down to its products. */
export const DisplayDetails = ({ navigation }: { navigation: Navigation }) => (
  <DetailsPage<GroupedDetail & DetailGroup> dashboardType="DISPLAY" navigation={navigation}>
    {(rows, reload) => <GroupItemView key={rows[0]?.t1} dataMain={rows} reload={reload} />}
  </DetailsPage>
);
