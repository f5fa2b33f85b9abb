import { dayjs } from '@/core/format/dates';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';

/** Converts a day from DDMMYYYY to DD/MM/YYYY. An invalid one is left out, so that it changes nothing. */
function dayOf(key: string, text = ''): ProfileRecord {
  const day = dayjs(text, 'DDMMYYYY', true);
  return day.isValid() ? { [key]: day.format('DD/MM/YYYY') } : {};
}

/** Reads the QR code of an identity card. Undefined for any other code. */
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
