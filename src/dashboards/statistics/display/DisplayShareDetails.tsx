import { GroupedList } from '@/components/list/GroupedList';
import type { Navigation } from '@/core/navigation/navigation';
import type { Cell } from '../../parts/FigureTable';
import { FigureLine } from '../../parts/lines';
import { DetailsPage } from './DetailsPage';
import type { GroupedDetail } from './useDisplayDetails';

interface DisplayShareLine extends GroupedDetail {
  n1?: string | null;
  n2?: string | null;
  n3?: string | null;
  itemValue?: Cell;
}

/** The shares of the brands in a store's displays, line by line. */
export const DisplayShareDetails = ({ navigation }: { navigation: Navigation }) => (
  <DetailsPage<DisplayShareLine> dashboardType="DISPLAYSHARE" navigation={navigation}>
    {(rows, reload) => (
      <GroupedList
        rows={rows}
        levels={[{ by: 'n1' }, { by: 'n2' }]}
        renderRow={({ n3, itemValue }) => <FigureLine text={n3} figure={itemValue} />}
        onRefresh={reload}
      />
    )}
  </DetailsPage>
);
