import { dayjs } from '@/core/format/dates';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';

/** A day DDMMYYYY as the profile writes it; one that is none changes nothing. */
function dayOf(key: string, text = ''): ProfileRecord {
  const day = dayjs(text, 'DDMMYYYY', true);
  return day.isValid() ? { [key]: day.format('DD/MM/YYYY') } : {};
}

/** What the QR code of an identity card tells; nothing for any other code. */
export function cardIn(code: string): ProfileRecord | undefined {
  const fields = code.split('|');
  if (fields.length < 7) return;
  const [identityCardNumber, identityCardNumberOld, fullName, birthday, gender, permanentAddress, issued] = fields;
  return {
    identityCardNumber,
    identityCardNumberOld,
    fullName,
    gender,
    permanentAddress,
    ...dayOf('birthday', birthday),
    ...dayOf('identityCardDate', issued),
  };
}
