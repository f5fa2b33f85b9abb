import type { ShareEntry, ShareRow } from '../../src/reports/sellOut/monthlyShare/shareRequests.ts';
import { reportAt } from '../data/menus.ts';
import { brands, categoryList } from '../data/products.ts';
import { found, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

/** What the brands sell in a store, month by month. */
type Kept = ShareRow & { id: number; shopId: number };
const shares = (state: State) => state.records<Kept>('inStoreShare');

interface Query {
  shopId: number;
  year: number;
  month: number;
}

const list = post<Query>('sellouts/getinstoreshare', 'twice', ({ body: { shopId, year, month }, state }) => {
  const rows = shares(state)
    .all()
    .filter((row) => row.shopId === shopId && row.year === year && row.month === month);
  const categories = categoryList.map(({ id, name }) => ({ categoryId: id, categoryName: name }));
  const competitors = brands.map(({ id, name }) => ({ competitorId: id, competitorName: name }));
  return found([
    {
      listByMonth: JSON.stringify(rows),
      listCategory: JSON.stringify(categories),
      listCompetitor: JSON.stringify(competitors),
    },
  ]);
});

const send = post<ShareEntry | (Kept & { typeSend: 'DELETE' })>(
  'sellouts/sendinstoreshare',
  'twice',
  ({ body, state }) => {
    if (body.typeSend === 'DELETE') {
      shares(state).remove(body.id);
      return reply(200, 'Đã xoá');
    }
    shares(state).add((id) => ({
      id,
      shopId: Number(body.shopId),
      competitorName: body.competitorName,
      categoryName: body.categoryName,
      month: body.monthSelect ?? null,
      year: body.yearSelect ?? null,
      quantity: body.quantityValue,
      note: body.note,
    }));
    finishTask(state, Number(body.shopId), reportAt('homeinstoreshare'));
    return reply(200, 'Đã lưu');
  },
);

export const inStoreShareRequests = [list, send];
