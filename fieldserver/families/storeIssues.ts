import type { IssueItem } from '../../src/storage/issues/ofStores/issues.ts';
import { reportAt } from '../data/menus.ts';
import { leads } from '../data/people.ts';
import { firstIssues, issueStates, issueTypes } from '../data/storeIssues.ts';
import { type Call, found, post, reply } from '../request.ts';
import { finishTask } from '../tasks.ts';

const changed = ({ state }: Call<unknown>) => state.records<IssueItem>('storeIssue');

/** The ids of the menu items that show the issues of stores. */
export const storeIssueReports = [141, 381];

/** The stores whose issues the user sees. */
const storesOf = ({ employee, world }: Call<unknown>) =>
  leads(employee.groupType) ? [101, 102, 103].flatMap(world.storesOf) : world.storesOf(employee.employeeId);

/** The issues of a store, or of all stores: as they were sent last, or as they were at the beginning. */
export function storeIssuesOf(call: Call<{ shopId: number | null }>) {
  const { shopId } = call.body;
  const stores = storesOf(call).filter((store) => !shopId || store.shopId === shopId);
  const known = changed(call).all();
  const first = stores.slice(0, 3).flatMap(firstIssues);
  const issues = [
    ...known.filter((issue) => stores.some((store) => store.shopId === issue.shopId)),
    ...first.filter(({ guiid }) => !known.some((issue) => issue.guiid === guiid)),
  ];
  return found([
    {
      dataTab: JSON.stringify(issueStates),
      dataIssue: JSON.stringify(issues),
      dataHashtag: JSON.stringify(issueTypes),
    },
  ]);
}

const cancelled = 4;

const upload = post<IssueItem[]>('shops/issue/issueUpload', 'twice', (call) => {
  const { body, world } = call;
  for (const issue of body) {
    const { guiid, typeSend } = issue;
    const { shopName } = world.stores.find(({ shopId }) => shopId === issue.shopId) ?? {};
    const next = { shopNameVN: shopName, ...changed(call).get(guiid), ...issue };
    changed(call).put(guiid, typeSend === 'CANCEL' ? { ...next, issueStatus: cancelled, isEditItem: 0 } : next);
    if (typeSend !== 'CANCEL') finishTask(call.state, Number(issue.shopId), reportAt('issuereport'));
  }
  return reply(200, 'Đã ghi nhận vấn đề');
});

export const storeIssueRequests = [upload];
