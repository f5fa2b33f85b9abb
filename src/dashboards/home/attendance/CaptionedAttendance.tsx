import type { RowsProps } from '../cards/card';
import { AttendancePages } from './AttendancePages';
import { type AttendantSummaryRow, captionedPlanOf } from './rows';

export const AttendantSummary = (props: RowsProps<AttendantSummaryRow>) => (
  <AttendancePages {...props} read={captionedPlanOf} />
);
