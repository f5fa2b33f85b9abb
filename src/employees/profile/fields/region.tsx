import { useState } from 'react';
import { pickOnwards } from '@/components/pick/PickSheet';
import { finder, phrase } from '@/core/format/text';
import { dataOf } from '@/core/request/dataOf';
import { ChosenField } from '@/inputs/ChosenField';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { GetDataAllRegion } from '@/storage/stores/storeRequests';
import { type Part, parts } from '@/stores/facts/place';
import { districtsOf, type Region, treeIn } from '@/stores/regions/regions';
import { useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';
import { ShownText } from './ShownText';

const [district, town] = ['addressDistrict', 'addressTown'];

const usePlace = (province: string): Record<Part, string> => ({
  province: useProfileField(province).text,
  district: useProfileField(district).text,
  town: useProfileField(town).text,
});
const textOf = (place: Record<Part, string>) => phrase`${place.town}, ${place.district}, ${place.province}`;

/** The number of districts beside a name is not searched. */
const byName: typeof finder = (search) => {
  const isIn = finder(search);
  return (name) => isIn(name);
};

/** A place, from the province down to the ward. Another choice takes the place of what lay below, too. */
export function RegionChoose({ field }: FieldProps) {
  const { Ref_Code: province, ItemName } = field;
  const { isOpen, change } = useProfileField(province);
  const place = usePlace(province);
  const [isLoading, setLoading] = useState(false);

  const choose = async () => {
    setLoading(true);
    const tree = treeIn(await dataOf(GetDataAllRegion).finally(() => setLoading(false)));
    if (!tree) return;
    const keys = { province, district, town };
    const names: ProfileRecord = { [district]: null, [town]: null };
    let above: Region | undefined;
    let isSame = true;
    const noteOf = (row: Region) => (above ? '' : `${districtsOf(tree, row).length} Quận/Huyện/Thị Xã`);
    await pickOnwards<Part, Region & { note: string }>('province', {
      choiceOf: (part) => ({
        title: parts[part].title,
        rows: parts[part].rowsOf(tree, above ?? {}).map((row) => ({ ...row, note: noteOf(row) })),
        id: 'itemName',
        name: 'itemName',
        note: 'note',
        searchFor: 'Tìm kiếm địa chỉ',
        find: byName,
      }),
      take: (part, region) => {
        above = region;
        names[keys[part]] = region.itemName;
        isSame &&= region.itemName === place[part];
        if (!isSame) change(names[province], names);
      },
      after: (part) => parts[part].after,
    });
  };
  return (
    <ChosenField
      label={ItemName ?? ''}
      icon="map-marker-alt"
      text={textOf(place)}
      hint="--Chọn--"
      isOpen={isOpen}
      isLoading={isLoading}
      onPress={choose}
    />
  );
}

export const RegionText = ({ field }: FieldProps) => <ShownText text={textOf(usePlace(field.Ref_Code))} />;
