import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Doughnut } from '@/components/charts/Doughnut';
import { AppText } from '@/core/view/AppText';
import { deviceHeight, deviceWidth, scaleSize } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, within } from '../cards/card';
import { anyReply, useFigures } from '../cards/useFigures';
import { useInk } from '../cards/useInk';
import { percentText, type SellOutSummaryRow, slicesOf } from './rows';

interface Props extends CardProps {
  /** Of the doughnut. */
  size: number;
  /** Size of the target's letters. */
  letters: number;
  style?: StyleProp<ViewStyle>;
}

/** Sales against the target, in figures and as a doughnut. */
function SellOutCard({ navigation, typeDashboard, size, letters, style }: Props) {
  const ink = useInk();
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyReply<SellOutSummaryRow>);
  const [row] = rows;
  const { cname, pageName, targetValue, l1, v1, l2, v2 } = row ?? {};
  return (
    <CardFrame
      icon="chart-pie"
      title={cname || 'Thống kê số bán (Sell Out)'}
      figures={figures}
      onPress={() => navigation.navigate(pageName || details)}
      style={style}
    >
      <View style={styles.row}>
        <View style={styles.figures}>
          <AppText>Target</AppText>
          <AppText style={[ink('tomato'), { fontSize: scaleSize(letters), fontWeight: '700' }]}>
            {targetValue || '0'}
          </AppText>
          <AppText>Actual</AppText>
          <AppText style={ink('info')}>{`${l1 || 'Số lượng'}: ${v1 || 0}`}</AppText>
          <AppText style={ink('info')}>{`${l2 || 'Thành tiền'}: ${v2 || 0}`}</AppText>
        </View>
        {row && (
          <Doughnut
            slices={slicesOf(row)}
            size={size}
            hole={0.7}
            centre={percentText(row)}
            centreStyle={styles.centre}
          />
        )}
      </View>
    </CardFrame>
  );
}

export const DashboardSellOut = ({ viewHeight = 0, ...card }: CardProps) => (
  <SellOutCard {...card} size={viewHeight * 0.5} letters={26} style={within(viewHeight)} />
);

export const DashboardSellOutJorvek = ({ viewHeight = 0, ...card }: CardProps) => (
  <SellOutCard
    {...card}
    size={Math.min(viewHeight * 0.65, deviceWidth / 2.3)}
    letters={26}
    style={within(viewHeight)}
  />
);

export const DashboardSellOutMYR = (card: CardProps) => <SellOutCard {...card} size={deviceWidth / 2.6} letters={30} />;

export const DashboardSellOutHBN = (card: CardProps) => <SellOutCard {...card} size={deviceWidth / 2.3} letters={35} />;

const styles = StyleSheet.create({
  row: { flexGrow: 1, minHeight: deviceHeight / 5, flexDirection: 'row', alignItems: 'center', gap: space.s },
  figures: { flex: 1, gap: space.xs },
  centre: { color: '#d1380a', fontSize: 16 },
});
