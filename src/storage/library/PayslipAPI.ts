import { ask, get, rowsOf } from '@/core/request/ask';

type Amount = number | string | null;

/** A month's pay. */
export interface PayslipItem {
  id: number;
  title: string | null;
  month: number | string;
  year: number | string;
  totalSalary?: Amount;
  insuranceCost?: Amount;
  incomeTaxCost?: Amount;
  actualSalary?: Amount;
  sendDate: string | null;
  headerContent?: string | null;
  /** JSON: lines of a `name` and a `value`. */
  jsonContent?: string | null;
  /** Whom to ask: a name, and a phone number in brackets. */
  footer?: string | null;
}

const payslips = get('employee/listpayslip');

export const PayslipAPI = {
  GetPayslip: () => ask(payslips, {}, rowsOf<PayslipItem>),
};
