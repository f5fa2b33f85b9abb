/*
 * Renders one end of a trip as an address input: `place` picks the texts and the trip entries, the
 * trip supplies the shown value, and a choice goes back through `onChange`.
 */
import { useColors } from '@/core/state/store';
import { Labelled } from '@/inputs/Labelled';
import { AutoCompleteAddress } from '@/stores/address/AutoCompleteAddress';
import type { FieldProps } from './field';

const ends = {
  addressFrom: { titleName: 'Địa chỉ điểm đi', placeholder: 'Địa chỉ bắt đầu xuất phát', position: 'locationStart' },
  addressTo: {
    titleName: 'Địa chỉ điểm đến',
    placeholder: 'Địa chỉ khách hàng check in xa nhất của chuyến công tác',
    position: 'locationEnd',
  },
} as const;

/** Where a trip begins, or ends: an address that the map service knows. */
export function AddressField({ place, trip, isRequire, onChange }: FieldProps<keyof typeof ends>) {
  const { grayLight } = useColors();
  // `position` names the trip entry for the found position. It is reported together with the
  // address, since `checkInputData` counts a needed end as missing when either is.
  const { position, ...head } = ends[place];
  return (
    <Labelled name={place}>
      <AutoCompleteAddress
        {...head}
        iconName="map-marker-alt"
        isRequire={isRequire}
        borderInputColor={grayLight}
        itemValue={trip[place]}
        onChooseItem={(address, _, found) => onChange({ [place]: address, [position]: found })}
      />
    </Labelled>
  );
}
