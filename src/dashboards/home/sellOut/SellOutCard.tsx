/*
 * Loads the sell-out rows for a dashboard code and hands the first one to `SalesFigures` inside a
 * card. The exported cards share this path and differ in the size of the doughnut, the font size
 * and whether the style depends on `viewHeight`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { deviceWidth, scaleSize } from '@/Themes/sizes';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, within } from '../cards/card';
import { anyReply, useFigures } from '../cards/useFigures';
import type { SellOutSummaryRow } from './rows';
import { SalesFigures } from './SalesFigures';

interface Props extends CardProps {
  /** The diameter of the doughnut. */
  size: number;
  /** The font size of the target, before it is scaled. */
  fontSize: number;
  style?: StyleProp<ViewStyle>;
}

/** Like `SellOutSummary`, but the card loads its figures itself. */
function SellOutCard({ navigation, typeDashboard, size, fontSize, style }: Props) {
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyReply<SellOutSummaryRow>);
  // Without rows this is undefined: the title and the page to open fall back to their defaults,
  // and `SalesFigures` leaves out the doughnut.
  const [row] = rows;
  return (
    <CardFrame
      icon="chart-pie"
      title={row?.cname || 'Thống kê số bán (Sell Out)'}
      figures={figures}
      onPress={() => navigation.navigate(row?.pageName || details)}
      style={style}
    >
      <SalesFigures row={row} size={size} fontSizes={[scaleSize(fontSize)]} names={['Số lượng', 'Thành tiền']} />
    </CardFrame>
  );
}

export const DashboardSellOut = ({ viewHeight = 0, ...card }: CardProps) => (
  <SellOutCard {...card} size={viewHeight * 0.5} fontSize={26} style={within(viewHeight)} />
);

/**
 * The smaller limit wins, so that the doughnut fits both the height and the width. With a
 * `viewHeight` of 400 and a screen 460 wide, 260 and 200 give 200.
 */
export const DashboardSellOutJorvek = ({ viewHeight = 0, ...card }: CardProps) => (
  <SellOutCard
    {...card}
    size={Math.min(viewHeight * 0.65, deviceWidth / 2.3)}
    fontSize={26}
    style={within(viewHeight)}
  />
);

/**
 * The size follows the screen width alone. No style is passed, so `viewHeight` has no effect on
 * this card.
 */
export const DashboardSellOutMYR = (card: CardProps) => (
  <SellOutCard {...card} size={deviceWidth / 2.6} fontSize={30} />
);

export const DashboardSellOutHBN = (card: CardProps) => (
  <SellOutCard {...card} size={deviceWidth / 2.3} fontSize={35} />
);
