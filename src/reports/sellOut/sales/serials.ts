import type { Nothing, Stop } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { checkIMEI, checkIMEI2 } from '@/core/request/common';
import { textOf } from '@/core/request/reply';
import { Check2IMEISellout, CheckIMEISellout } from '@/storage/sellOut/sales';
import type { Entry, Settings } from './fields';

type Serial = 'serial' | 'IMEI2';

/** Whether one of the serial numbers was sold before, as the phone or the server knows. */
export const isSoldAlready = async (of: Serial, entry: Entry, settings: Settings): Promise<string | Stop | Nothing> =>
  (await isOnPhone(of, entry, settings)) || isAtServer(of, entry, settings);

async function isOnPhone(of: Serial, entry: Entry, { isOtherCheck, checkDuplicate }: Settings) {
  const { serial, IMEI2, productId, sellId } = entry;
  if (!isOn(isOtherCheck)) {
    // The sale that is corrected would find itself.
    const found = !sellId && (await CheckIMEISellout(entry[of] ?? '', of));
    return found && found.length > 0 && phrase`Số Seri này đã tồn tại ${entry[of]}`;
  }
  if (of !== 'IMEI2') return false;
  const found = await Check2IMEISellout(serial ?? '', IMEI2 ?? '', productId ?? 0, sellId, Number(checkDuplicate));
  return found.length > 0 && phrase`số Seri ${serial},${IMEI2} đã tồn tại `;
}

/** A server that does not answer refuses nothing. */
async function isAtServer(of: Serial, entry: Entry, { isCheckIMEISystem, isDoubleImei }: Settings) {
  if (!isOn(isCheckIMEISystem)) return;
  const { serial, IMEI2, productCode } = entry;
  const [refusal] =
    (await (isOn(isDoubleImei)
      ? checkIMEI2(serial ?? '', IMEI2 ?? '', productCode ?? '')
      : checkIMEI(entry[of] ?? '', productCode ?? ''))) ?? [];
  return refusal && ({ text: textOf(refusal), by: 'info', title: undefined } satisfies Stop);
}
