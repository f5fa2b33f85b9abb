import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';

interface Props {
  quantity: number | null;
  color: string;
  isChosen: boolean;
}

/** The ordered quantity, or a tick while the order is chosen. */
export function QuantityMark({ quantity, color, isChosen }: Props) {
  const { danger } = useColors();
  return isChosen ? (
    <Icon name="check-circle" size={24} color={danger} style={{ alignSelf: 'flex-start' }} />
  ) : (
    <Badge text={quantity ?? 0} color={color} />
  );
}
