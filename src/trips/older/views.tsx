import { ofEdition, ravenelApp } from '@/editions/config';
import { DetailsView } from './DetailsView';
import { HistoryView } from './HistoryView';
import { InputView } from './InputView';
import { nolwen, ravenel } from './rates';
import type { ViewProps } from './useRequests';

// The views of each edition. They differ in the rates.

export const BussinessTripHistory = HistoryView;
export const BussinessTripInput = (props: ViewProps) => <InputView {...props} rates={ravenel} />;
export const BussinessTripDetails = (props: ViewProps) => <DetailsView {...props} rates={ravenel} />;

export const Nolwen_BussinessTripHistory = HistoryView;
export const Nolwen_BussinessTripInput = (props: ViewProps) => <InputView {...props} rates={nolwen} />;
export const Nolwen_BussinessTripDetails = (props: ViewProps) => <DetailsView {...props} rates={nolwen} />;

export const views = ofEdition(
  { [ravenelApp]: { history: BussinessTripHistory, input: BussinessTripInput, details: BussinessTripDetails } },
  {
    history: Nolwen_BussinessTripHistory,
    input: Nolwen_BussinessTripInput,
    details: Nolwen_BussinessTripDetails,
  },
);
