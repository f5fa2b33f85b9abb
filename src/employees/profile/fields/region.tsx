import { use, useState } from 'react';
import { pickOnwards } from '@/components/pick/PickSheet';
import { finder, phrase } from '@/core/format/text';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { type Part, parts } from '@/stores/facts/place';
import { districtsOf, type Region } from '@/stores/regions/regions';
import { textIn } from '../rules';
import { ProfileForm, useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';
import { losesDistrict, ownNames, type Place, regionTree } from './places';
import { ShownText } from './ShownText';

const [district, town] = ['addressDistrict', 'addressTown'];
const noDistrict: ProfileRecord = { [district]: null, [town]: null };

function usePlace(key: string) {
  const form = use(ProfileForm);
  const nameIn = (field: string) => textIn(form?.record[field]);
  const place: Place = {
    names: { province: nameIn(key), district: nameIn(district), town: nameIn(town) },
    others: (form?.places ?? [])
      .filter((other) => other !== key)
      .map(nameIn)
      .filter(Boolean),
  };
  const isShared = place.others.length > 0 && !!place.names.province && !!place.names.district;
  // The regions load again after another choice, in case they failed before.
  const choice = isShared && `${place.names.district}, ${place.names.province}`;
  const { data: tree } = useLoaded(async () => (isShared ? regionTree() : undefined), choice);
  const { province, ...below } = ownNames(tree, place);
  return { place, text: phrase`${below.town}, ${below.district}, ${province}` };
}

/** The number of districts beside a name is not searched. */
const byName: typeof finder = (search) => {
  const isIn = finder(search);
  return (name) => isIn(name);
};

/** Lets the user choose a province, then a district and a ward. Another choice also replaces the levels below it. */
export function RegionChoose({ field }: FieldProps) {
  const { Ref_Code: province, ItemName } = field;
  const { isOpen, change } = useProfileField(province);
  const { place, text } = usePlace(province);
  const [isLoading, setLoading] = useState(false);

  const choose = async () => {
    setLoading(true);
    const tree = await regionTree()
      .catch(told)
      .finally(() => setLoading(false));
    if (!tree) return;
    const keys = { province, district, town };
    const known = ownNames(tree, place);
    const names: ProfileRecord = losesDistrict(tree, place) ? { ...noDistrict } : {};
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
        if (part === 'district') Object.assign(names, noDistrict);
        names[keys[part]] = region.itemName;
        isSame &&= region.itemName === known[part];
        if (!isSame) change(names[province], names);
      },
      after: (part) => parts[part].after,
    });
  };
  return (
    <ChosenField
      label={ItemName ?? ''}
      icon="map-marker-alt"
      text={text}
      hint="--Chọn--"
      isOpen={isOpen}
      isLoading={isLoading}
      onPress={choose}
    />
  );
}

export const RegionText = ({ field }: FieldProps) => <ShownText text={usePlace(field.Ref_Code).text} />;
