import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet } from '@/components/sheets/sheets';
import { ConfirmsResigns } from '../../leave/approval/ConfirmsResigns';

const ConfirmSheet = () => (
  <>
    <SheetTitle>Phê duyệt nghỉ việc</SheetTitle>
    <ConfirmsResigns isShowHeader={false} />
  </>
);
const show = registerSheet('confirmresign', ConfirmSheet, { full: true });

/** Those who want to resign, over the list of employees. */
export const showRequests = () => void show();
