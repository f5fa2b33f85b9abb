import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  payment: () => require('./PayslipList').PayslipList,
  paydetail: needing('item', () => require('./PayslipDetails').PayslipDetails),
  'o-payslip': () => require('./messages/PaySlip').PaySlip,
  'o-payslip-detail': needing('id', () => require('./messages/PaySlipDetail').PaySlipDetail),
};
