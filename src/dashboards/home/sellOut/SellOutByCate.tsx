/*
 * Loads the sales for a dashboard code and shows them as a table in a card. The reply is one flat
 * list: its first row supplies the title and the remaining rows fill the table. What `useFigures`
 * returns besides the data is passed on to `CardFrame`.
 */
import { type Cell, FigureTable } from '../../parts/FigureTable';
import { CardFrame } from '../cards/CardFrame';
import { type CardProps, details, within } from '../cards/card';
import { anyReply, useFigures } from '../cards/useFigures';

/** The first row has the title, each other one a category. */
interface SellOutByCateRow {
  title?: Cell;
  category?: Cell;
  amountStr?: Cell;
  actualAmountStr?: Cell;
  actualPercent?: Cell;
}

const columns = [
  { field: 'category', share: 2 },
  { title: 'Chỉ tiêu', field: 'amountStr', color: 'tomato' },
  { title: 'Đã đạt', field: 'actualAmountStr', color: 'second' },
  { title: 'Tỷ lệ (%)', field: 'actualPercent', color: 'secondary' },
] as const;

/** Sales against the target, category by category. */
export function DashboardSellOutByCate({ navigation, typeDashboard, viewHeight }: CardProps) {
  const { data: rows = [], ...figures } = useFigures(typeDashboard, anyReply<SellOutByCateRow>);
  // With an empty list `head` is undefined and `categories` is empty, so the frame is drawn
  // without a title and the table gets no rows.
  const [head, ...categories] = rows;
  return (
    <CardFrame
      title={head?.title}
      figures={figures}
      onPress={() => navigation.navigate(details)}
      style={within(viewHeight)}
    >
      <FigureTable columns={columns} rows={categories} />
    </CardFrame>
  );
}

export { DashboardSellOutByCate as DashboardSellOutByCateJorvek };
