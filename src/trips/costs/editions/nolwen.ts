import { shownNumber } from '@/components/number/rules';
import { isOn } from '@/core/format/read';
import type { GetDataMasterBusiness } from '@/storage/trips/trips';
import { provinceKey } from '../../model/address';
import { TYPE } from '../../model/modes';
import { missing, refusalOf } from '../checks';
import type { Choices, CostEdition, CostRow, Costs, Terms } from '../edition';
import { hotel, meals, moving, otherTransport } from '../rows';

type ListItem = Awaited<ReturnType<typeof GetDataMasterBusiness>>[number];

/** What the server configures: bands of distance, and prices of a night by the people in a room. */
interface Lists {
  bands: readonly ListItem[];
  rooms: readonly ListItem[];
}

const aDay = 150_000;

const isInProvince = ({ trip }: Terms) => provinceKey(trip.provinceCodeFrom) === provinceKey(trip.provinceCodeTo);
/** Within a province only the farthest band pays for a hotel. */
const hasHotel = (terms: Terms, { typeKM }: Costs) => !isInProvince(terms) || typeKM === 'Từ 100km';
const named = (items: readonly ListItem[]) => items.flatMap(({ itemName }) => (itemName ? [{ itemName }] : []));

/** All costs are paid from the money that is left, and most have a cap per day or night. */
export function nolwen({ bands, rooms }: Lists): CostEdition {
  const priceOf = ({ typePeople }: Costs) =>
    Number(rooms.find(({ itemName }) => itemName === typePeople)?.numberValue) || 0;
  const bandOf = ({ typeKM }: Costs) => bands.find(({ itemName }) => itemName === typeKM);

  const distance: Choices = {
    name: 'typeKM',
    items: named(bands),
    costsOf: (typeKM) => ({
      typeKM,
      // No hotel is paid in the nearest band.
      ...(isOn(bandOf({ typeKM })?.id) && { typePeople: null, nightRestValue: 0 }),
    }),
  };
  const peopleInRoom = ({ nights }: Terms): Choices => ({
    name: 'typePeople',
    items: named(rooms),
    costsOf: (typePeople) => ({ typePeople, nightRestValue: priceOf({ typePeople }) * nights }),
  });

  return {
    // The page has no field for a car, so none is paid.
    computed: () => ({ vehicalValue: 0 }),
    proposals: ({ days, nights }, costs) => ({ lunchValue: days * aDay, nightRestValue: priceOf(costs) * nights }),
    proposedAnew: ['lunchValue'],
    caps: (terms, costs) => ({
      ...(isInProvince(terms) && { supportKM: terms.days * aDay }),
      ...(priceOf(costs) && { nightRestValue: priceOf(costs) * terms.nights }),
      lunchValue: terms.days * aDay,
    }),
    aboveCap: 'refused',
    rows: (terms, costs) => {
      const inProvince = isInProvince(terms);
      const rows: (CostRow | false)[] = [
        {
          ...moving,
          title: `Chi phí di chuyển (${inProvince ? 'Nội tỉnh' : 'Ngoại tỉnh'}) (${terms.days} Ngày - ${terms.nights} Đêm)`,
          hint: inProvince
            ? `Tổng chi phí di chuyển - Hạn mức: ${shownNumber(aDay)} VNĐ/Ngày`
            : 'Tổng chi phí di chuyển (Xe máy) - Tạm tính',
          isRequired: true,
        },
        {
          ...otherTransport,
          title: 'Phương tiện khác',
          hint: 'Di chuyển bằng phương tiện khác (Tàu,xe khách,máy bay,...)',
        },
        inProvince && {
          type: TYPE.TYPE_KM_DISTANCE,
          title: 'Số kilomet',
          icon: 'road',
          isRequired: true,
          choices: distance,
        },
        hasHotel(terms, costs) && {
          ...hotel,
          title: 'Chi phí khách sạn',
          hint: `Tổng tiền khách sạn - Hạn mức: ${shownNumber(priceOf(costs))} VNĐ/Đêm`,
          isRequired: true,
          choices: peopleInRoom(terms),
        },
        {
          ...meals,
          title: 'Chi phí ăn uống',
          hint: `Tổng chi phí ăn uống - Hạn mức: ${shownNumber(aDay)} VNĐ/Ngày`,
          isRequired: true,
        },
      ];
      return rows.filter((row) => row !== false);
    },
    // Within a province only one kind of transport is paid, so entering one clears the other.
    besides: (terms, column) => {
      if (!isInProvince(terms)) return {};
      if (column === 'supportKM') return { vehicalOtherValue: 0 };
      return column === 'vehicalOtherValue' ? { supportKM: 0 } : {};
    },
    check: (terms, costs) => {
      const inProvince = isInProvince(terms);
      // Only fields that are on the page can be required.
      const sleeps = hasHotel(terms, costs);
      const needsRoom = sleeps && (!inProvince || isOn(bandOf(costs)?.isRequired));
      return refusalOf(
        missing(costs, {
          supportKM: 'Chi phí di chuyển, ',
          ...(sleeps && { nightRestValue: 'Chi phí khách sạn, ' }),
          lunchValue: 'Chi phí ăn uống, ',
          ...(inProvince && { typeKM: 'Số kilomet, ' }),
          ...(needsRoom && { typePeople: 'Số người/Phòng, ' }),
        }),
      );
    },
    isLimited: true,
  };
}
