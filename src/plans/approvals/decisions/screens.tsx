import type { ScreenProps } from '@/core/navigation/navigation';
import { ApprovalScreen } from './ApprovalScreen';
import { ofPromoters, ofSalesStaff, type Way } from './ways';

const screen = (way: Way) => (props: ScreenProps) => <ApprovalScreen {...props} way={way} />;

export const ConfirmPlanSR = screen(ofSalesStaff);
export const ConfirmPlanSRShift = screen({ ...ofSalesStaff, asksNoteOfAdded: false });
export const ConfirmPlanSRWeek = screen({ ...ofSalesStaff, showsStores: true, turnsArrow: true });
export const ConfirmPlanLeaveBalance = screen({ ...ofSalesStaff, showsStores: true, head: 'leave' });

export const ConfirmPlanPG = screen({ ...ofPromoters, showsPhotos: true });
export const ConfirmPlanPGWeek = screen({
  ...ofPromoters,
  head: 'counts',
  reasonTo: (isRefused) => (isRefused ? 'không xác nhận' : 'xác nhận'),
});
