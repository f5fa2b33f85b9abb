import type { ScreenProps } from '@/core/navigation/navigation';
import { ferrox, myr, usual } from './editions';
import { InputCompetitorReport, InputReport } from './InputCompetitorReport';
import { ModelReport } from './ModelReport';
import { ViewListProduct } from './ViewListProduct';

/** Displays, prices and bonuses of other brands; the store's last check-out closes it. */
export const DisplayCompetitorReportV2 = ({ navigation }: ScreenProps) => (
  <ModelReport navigation={navigation} closedBy={['otherDay', 'lock']} rules={usual}>
    {(Status) => <ViewListProduct navigation={navigation} Status={Status} />}
  </ModelReport>
);

/** The same with fields in the list, and photos on a page of their own. */
export const CompetitorReportFerrox = ({ navigation }: ScreenProps) => (
  <ModelReport hasPhotoPage navigation={navigation} rules={ferrox}>
    {(Status) => <InputCompetitorReport Status={Status} />}
  </ModelReport>
);

/** Without bonuses and added models. */
export const DisplayCompetitorMYR = ({ navigation }: ScreenProps) => (
  <ModelReport hasPhotoPage navigation={navigation} rules={myr}>
    {(Status) => <InputReport Status={Status} />}
  </ModelReport>
);
