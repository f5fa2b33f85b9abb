import type { ScreenProps } from '@/core/navigation/navigation';
import { ferrox, myr, usual } from './editions';
import { InputCompetitorReport, InputReport } from './InputCompetitorReport';
import { ModelReport } from './ModelReport';
import { ViewListProduct } from './ViewListProduct';

/** Displays, prices and bonuses of other brands. A store can lock this report after the last check-out. */
export const DisplayCompetitorReportV2 = ({ navigation }: ScreenProps) => (
  <ModelReport navigation={navigation} closedBy={['otherDay', 'lock']} rules={usual}>
    {(report) => <ViewListProduct navigation={navigation} report={report} />}
  </ModelReport>
);

/** Like `DisplayCompetitorReportV2`, but with fields in the list and photos on a page of their own. */
export const CompetitorReportFerrox = ({ navigation }: ScreenProps) => (
  <ModelReport hasPhotoPage navigation={navigation} rules={ferrox}>
    {(report) => <InputCompetitorReport report={report} />}
  </ModelReport>
);

/** Like `CompetitorReportFerrox`, but without bonuses and added models. */
export const DisplayCompetitorMYR = ({ navigation }: ScreenProps) => (
  <ModelReport hasPhotoPage navigation={navigation} rules={myr}>
    {(report) => <InputReport report={report} />}
  </ModelReport>
);
