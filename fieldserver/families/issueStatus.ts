import type { Employee } from '../../src/core/session/record.ts';
import type { StatusIssueItem } from '../../src/reports/issues/status/issue.ts';
import type { recordOf } from '../../src/reports/issues/status/sheet/entry.ts';
import type { IssueReupdateRequest } from '../../src/storage/issues/status/ISSUEAPI.ts';
import { dayNumber, now, timeText } from '../clock.ts';
import { earlierNotes, issueConfig, issueGroups, issueStates } from '../data/issues.ts';
import { accounts } from '../data/people.ts';
import type { World } from '../data/world.ts';
import { type Call, found, listIn, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import type { Report } from './upload.ts';

/** The ids of the menu items for stores and for managers, which show the same issues. */
export const issueReports = [471, 131];

type Issue = StatusIssueItem & { guid: string };
type Sent = ReturnType<typeof recordOf>;

const issues = (state: State) => state.records<Issue>('statusIssue');

/** Returns the issues that the promoter reported at two stores before today. */
const earlier = (world: World): Issue[] =>
  earlierNotes.map((noteIssue, index) => {
    const store = world.storesOf(101)[index % 2];
    const group = issueGroups[index % issueGroups.length];
    return {
      issueId: index + 1,
      guid: `demo-issue-${index + 1}`,
      noteIssue,
      issueComments: null,
      groupIssueId: group?.GroupIssueId ?? 0,
      groupIssueName: group?.ItemName,
      ...stateOf((index % 3) + 1),
      imageIssues: JSON.stringify([{ id: 1, photoPath: `uploaded/demo/store-${index}.png`, photoDate: 20260101 }]),
      employeeId: 101,
      employeeName: accounts[0]?.name,
      shopId: store?.shopId,
      shopName: store?.shopName,
      reportDate: dayNumber(-index - 1),
      createByName: accounts[0]?.name,
      createdDate: timeText(now() - (index + 1) * 86_400_000),
      reupdate: 0,
    };
  });

function stateOf(id: number) {
  const { ItemName, iconStatus, colorStatus } = issueStates.find(({ IssueStatus }) => IssueStatus === id) ?? {};
  return { issueStatus: id, issueStatusName: ItemName, iconStatus, colorStatus };
}

function allIssues({ state, world }: Pick<Call, 'state' | 'world'>): Issue[] {
  const kept = issues(state).all();
  return [...earlier(world).filter(({ guid }) => !issues(state).get(guid)), ...kept].sort(
    (one, other) => one.issueId - other.issueId,
  );
}

/**
 * Returns the issues of a store, or all issues if no store is given. A solved issue can't be changed until a manager
 * asks for an update.
 */
export const issuesOf = (call: Call<{ shopId: number }>) =>
  found(
    allIssues(call)
      .filter(({ shopId }) => !call.body.shopId || shopId === call.body.shopId)
      .map((issue) => ({ ...issue, isUpdate: issue.issueStatus === 3 && !issue.reupdate ? 0 : 1 })),
  );

export const issueSettings = ({ world }: Call) => found([issueConfig(world.products)]);

/** Saves the issue that a report contains. */
export function takeIssue({ state, world, employee }: Call, report: Report) {
  const [sent] = report.rows as Sent[];
  if (!sent) return;
  const known = allIssues({ state, world }).find(({ guid }) => guid === sent.guid);
  const photos = listIn<Report['photos'][number] & { photoDate: number }>(sent, 'imageIssueList');
  const changed = {
    issueComments: sent.issueComments,
    ...stateOf(sent.statusIssueId),
    imageIssues: JSON.stringify(
      photos.map((photo) => ({
        ...photo,
        photoPath: photo.photoPath?.startsWith('file:')
          ? `/uploaded/${photo.photoDate}/${photo.photoPath.split('/').at(-1)}`
          : photo.photoPath,
      })),
    ),
    createByName: employee.employeeName,
    createdDate: timeText(),
    reupdate: 0,
  };
  issues(state).put(sent.guid, { ...(known ?? newIssue(sent, report, employee, { state, world })), ...changed });
}

const newIssue = (sent: Sent, report: Report, employee: Employee, of: Pick<Call, 'state' | 'world'>): Issue => ({
  issueId: allIssues(of).length + 1,
  guid: sent.guid,
  noteIssue: sent.issueNote,
  groupIssueId: sent.groupIssueId,
  groupIssueName: sent.groupIssueName,
  issueStatus: sent.statusIssueId,
  employeeId: report.employeeId,
  employeeName: employee.employeeName,
  shopId: report.shopId,
  shopName: of.world.stores.find(({ shopId }) => shopId === report.shopId)?.shopName,
  reportDate: report.reportDate,
});

const reupdate = post<IssueReupdateRequest>('issue/reupdate', 'once', (call) => {
  const asked = listIn<{ issueId: number }>(call.body, 'jsonData').map(({ issueId }) => issueId);
  for (const issue of allIssues(call)) {
    if (asked.includes(issue.issueId)) issues(call.state).put(issue.guid, { ...issue, reupdate: 1 });
  }
  return reply(200, 'Đã gửi yêu cầu cập nhật');
});

export const issueStatusRequests = [reupdate];
