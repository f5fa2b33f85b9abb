import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { Spinner } from '@/components/loading/Spinner';
import { MessageInfo, plainAlert } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { LocationFromAddress } from '@/storage/attendance/places';
import { space, touch } from '@/Themes/tokens';
import type { TripRequest } from './request';
import type { Change } from './useRequests';

const ends = {
  from: {
    title: 'Nơi đi',
    placeholder: 'Địa chỉ nơi sinh sống',
    address: 'fromAddress',
    position: 'locationFrom',
    shortest: 6,
    refusal: 'Vui lòng nhập địa chỉ ít nhất 6 ký tự (địa chỉ bao gồm số nhà, tên đường, quận huyện, thành phố)',
  },
  to: {
    title: 'Nơi đến',
    placeholder: 'Địa chỉ khách hàng check in xa nhất của chuyến công tác',
    address: 'toAddress',
    position: 'locationTo',
    shortest: 10,
    refusal: 'Vui lòng nhập địa chỉ ít nhất 10 ký tự (địa chỉ bao gồm số nhà, tên đường, quận huyện, thành phố )',
  },
} as const;

interface Props {
  end: keyof typeof ends;
  request: TripRequest;
  onChange: (change: Change) => void;
  /** Shows a position on the map. */
  onMap: (position: string) => void;
}

/** Where a trip begins or ends: the map service finds the address that is typed, and its position. */
export function AddressField({ end, request, onChange, onMap }: Props) {
  const { title, placeholder, address, position, shortest, refusal } = ends[end];
  const { accent } = useColors();
  const [isSearching, run] = useBusy();
  const text = request[address] ?? '';
  const place = request[position];
  const search = () =>
    run(async () => {
      if (text.length < shortest) return MessageInfo(refusal);
      await LocationFromAddress(
        text,
        ({ address: found, location: { lat, lng } }) => {
          if (lat === undefined) return plainAlert(found);
          // The user may have changed the address meanwhile, or begun another request.
          onChange((now) => (now[address] === text ? { [address]: found, [position]: `${lat},${lng}` } : {}));
        },
        plainAlert,
      );
    });
  const type = (next: string) => onChange({ [address]: next });
  return (
    <View style={styles.field}>
      <FieldHead title={title}>
        {isSearching && <Spinner size={16} width={2} color={accent} />}
        {!!place && !isSearching && (
          <Press aria-label={`${title}: bản đồ`} onPress={() => onMap(place)} style={styles.place}>
            <Icon name="map-marker-alt" size={18} color={accent} />
          </Press>
        )}
      </FieldHead>
      <FormGroup
        name={address}
        label={title}
        placeholder={placeholder}
        value={text}
        multiline
        editable={!isSearching}
        useClearAndroid={false}
        handleChangeForm={type}
        iconRight="search"
        disabledRightFunc={isSearching}
        rightFunc={search}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.xs },
  // The area that takes presses is higher than the line of the title.
  place: { width: touch, height: touch, marginVertical: -space.m, alignItems: 'center', justifyContent: 'center' },
});
