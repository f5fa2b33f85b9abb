import { TODAY } from '@/core/format/dates';
import { isOn, recordIn } from '@/core/format/read';
import { keyValue } from '@/platform/keyValue';

type Id = number | null | undefined;
const nameOf = (shopId: Id) => `${shopId}_EDIT`;

/**
 * Only one employee at a time can edit the display report of a store. The phone of that employee has this mark until
 * the report is sent or given up, so that they can go on without a network.
 */
export const editMark = {
  isSet: async (shopId: Id) => isOn(recordIn(await keyValue.get(nameOf(shopId)))?.isEdit),
  set: (shopId: Id) => keyValue.set(nameOf(shopId), JSON.stringify({ displayDate: TODAY, isEdit: true })),
  remove: (shopId: Id) => keyValue.remove(nameOf(shopId)),
};
