import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { AutoCompleteAddress } from '@/stores/address/AutoCompleteAddress';
import { font, space } from '@/Themes/tokens';
import { provinceByAddress } from '../../model/address';
import { TYPE } from '../../model/modes';
import type { TripPoint } from '../../model/trip';
import { shownDistance } from '../../parts/distance';
import { ItemInput } from '../../parts/ItemInput';
import type { TripPoints } from '../useTripPoints';

export interface PointProps {
  point: TripPoint;
  points: TripPoints;
}

interface Props extends PointProps {
  /** Shows the distance to the point. */
  hasWay?: boolean;
  /** The colour of the border around the address. */
  addressColor?: string;
  /** Shown below the title. */
  above?: ReactNode;
  children: ReactNode;
}

const nameOf = ({ id }: TripPoint) => `điểm ${Number(id) + 1}`;

/** Names the two stops between which the distance is, such as "1 => điểm 2". */
function wayTo(point: TripPoint, all: readonly TripPoint[]): string {
  const before = all[all.indexOf(point) - 1];
  if (before) return `${Number(before.id) + 1} => ${nameOf(point)}`;
  return `Bắt đầu => ${all.length === 1 ? 'Kết thúc' : nameOf(point)}`;
}

/** The card of a point with its address, and the other fields as `children`. */
export function PointCard({ point, points, hasWay, addressColor, above, children }: Props) {
  const { grayLight, greylight } = useColors();
  const distance = hasWay && shownDistance(point);
  const choose = (addressPoint: string, _: unknown, locationPoint: string) => {
    const { province: provinceName, district } = provinceByAddress(addressPoint);
    points.change(point.id, (now) => ({ ...now, addressPoint, locationPoint, provinceName, district }));
  };
  return (
    <Card style={styles.card}>
      <AppText role="heading" style={styles.title}>{`Điểm ${Number(point.id) + 1}`}</AppText>
      {above}
      <AutoCompleteAddress
        titleName="Địa chỉ điểm đến"
        iconName="map-marker-alt"
        isRequire
        itemValue={point.addressPoint}
        isReload={point.addressPoint}
        borderInputColor={addressColor ?? grayLight}
        onChooseItem={choose}
      />
      {!!distance && (
        <AppText style={{ fontSize: font.small, color: greylight }}>
          {`Khoảng cách từ điểm ${wayTo(point, points.trip.provinceList ?? [])} : ${distance}`}
        </AppText>
      )}
      {children}
    </Card>
  );
}

interface NoteProps extends PointProps {
  isRequire?: boolean;
}

export const PointNote = ({ point, points, isRequire }: NoteProps) => (
  <ItemInput
    titleName="Ghi chú"
    placeholder="Nội dung ghi chú"
    iconName="comment"
    isRequire={isRequire}
    typeFilter={TYPE.TYPE_NOTE}
    itemValue={point.note}
    onChangeText={(note) => points.change(point.id, (now) => ({ ...now, note }))}
  />
);

const styles = StyleSheet.create({
  card: { gap: space.l },
  title: { fontSize: font.title, fontWeight: '700' },
});
