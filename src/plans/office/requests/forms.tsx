import { LengthFields } from './LengthFields';
import { earlyLeave, type LengthRules, lateArrival } from './length';
import { type FormProps, RequestForm } from './RequestForm';
import { TimedFields } from './TimedFields';
import { leave, overtime, type TimedRules } from './timed';

const timedForm = (rules: TimedRules) => (props: FormProps) => (
  <RequestForm {...props} rules={rules}>
    {(fields) => <TimedFields {...fields} rules={rules} />}
  </RequestForm>
);
export const RegisterOverTime = timedForm(overtime);
export const RegisterOffWork = timedForm(leave);

const lengthForm = (rules: LengthRules) => (props: FormProps) => (
  <RequestForm {...props} rules={rules}>
    {(fields) => <LengthFields {...fields} rules={rules} />}
  </RequestForm>
);
export const RegisterWorkLate = lengthForm(lateArrival);
export const RegisterWorkEarlier = lengthForm(earlyLeave);
