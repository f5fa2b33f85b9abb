import type { ReactElement } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Page } from '@/components/view/Page';
import { removeDuplicate } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { GroupType } from '../shares/GroupType';
import { showPhotos } from './PhotoSheet';
import { chosenRows, type GroupedDetail, useDisplayDetails } from './useDisplayDetails';

interface Props<Row> {
  dashboardType: 'DISPLAY' | 'DISPLAYSHARE';
  navigation: Navigation;
  /** Draws the rows of the chosen group. */
  children: (rows: Row[], reload: () => void) => ReactElement;
}

/** A screen with the display details of a store and their photos. The user chooses which group is shown. */
export function DetailsPage<Row extends GroupedDetail>({ dashboardType, navigation, children }: Props<Row>) {
  const { choose, ...details } = useDisplayDetails<Row>(dashboardType);
  const { data, reload } = details;
  return (
    <Page>
      <HeaderCustom
        title="Chi tiết trưng bày"
        leftFunc={() => navigation.goBack()}
        iconRight="images"
        rightFunc={!!data && (() => void showPhotos(data.photos))}
      />
      <PeriodBody of={details} busyText="Đang cập nhật dữ liệu">
        {({ rows }) => (
          <>
            {removeDuplicate(rows, 't1').length > 1 && (
              <GroupType
                dataMain={rows}
                keyValue="t1"
                keyName="tn1"
                isChosen={({ isChooseTag }) => isOn(isChooseTag)}
                handlerChange={choose}
              />
            )}
            {children(chosenRows(rows), () => void reload())}
          </>
        )}
      </PeriodBody>
    </Page>
  );
}
