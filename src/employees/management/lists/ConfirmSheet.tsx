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

/** Shows the resignation requests in a sheet above the list of employees. */
export const showRequests = () => void show();
