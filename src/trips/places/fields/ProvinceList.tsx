import { useState } from 'react';
import type { ChoiceItem, ChosenEntry } from '@/components/choice/chosen';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import type { Trip } from '../../model/trip';
import { provinceOf } from '../../parts/names';
import type { FieldProps } from './field';
import { NoProvinces } from './NoProvinces';

/** Copies the provinces, because the field changes its list, but the trip's record must not change yet. */
const listOf = ({ provinceList = [] }: Trip) =>
  provinceList.map((place) => ({ ...place, itemName: provinceOf(place) }));

/** The provinces on the way of a trip, each with its nights and, in one edition, its days with meals. */
export function ProvinceList({ place, trip, provinces, edition, isRequire, onChange }: FieldProps) {
  const [provinceList] = useState(() => listOf(trip));
  const tell = () => onChange({ provinceList });
  return (
    <>
      <MutipleItemSelected
        name={place}
        titleName="Chọn tỉnh"
        iconName="plane-departure"
        placeholder={edition.hasMeals && 'Tỉnh đi và tỉnh đến'}
        isRequire={isRequire}
        isFilter
        mulipleChoose
        isUseEatDay={edition.hasMeals}
        dataItems={(provinces.data ?? []) as ChoiceItem[]}
        defaultValueMulti={provinceList as ChosenEntry[]}
        onItemChoose={tell}
        onChosenChange={tell}
      />
      <NoProvinces provinces={provinces} />
    </>
  );
}
