/*
 * Binds the general `ItemInput` to the note of a trip. It passes no `keyboardType`, which makes
 * the field multiline.
 */
import { TYPE } from '../model/modes';
import type { Trip } from '../model/trip';
import { ItemInput } from './ItemInput';

interface Props {
  trip: Trip;
  isRequire: boolean;
  /**
   * Gets just the changed `note`, so the receiver must merge it into the trip.
   */
  onChange: (values: Trip) => void;
}

/** The field for the purpose of a trip. */
export const TripNote = ({ trip, isRequire, onChange }: Props) => (
  <ItemInput
    titleName="Ghi chú"
    placeholder="Nội dung đi công tác"
    iconName="comment"
    isRequire={isRequire}
    typeFilter={TYPE.TYPE_NOTE}
    itemValue={trip.note}
    onChangeText={(note) => onChange({ note })}
  />
);
