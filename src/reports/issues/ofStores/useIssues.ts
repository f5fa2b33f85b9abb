import { useState } from 'react';
import { agrees, online, runChecks } from '@/core/checks/checks';
import { useEvent } from '@/core/events/hooks';
import { today } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { GetDataIssueReport, type IssueItem, IssueReportUpload } from '@/storage/issues/ofStores/issues';
import type { ReportVisit } from '@/storage/send/sendReport';
import { showTools } from '../../kit/productForm/ToolsSheet';
import type { IssueSettings } from './checks';
import { byStore, type Issues, issuesIn, known } from './issue';
import { writeIssue } from './ViewCreateIssue';
import { showNotes } from './ViewIssueNotes';

/** The ways to end an issue. */
const ends = {
  cancel: {
    question: 'Bạn chắc chắn muốn huỷ bỏ vấn đề này?',
    change: { typeSend: 'CANCEL' },
    sending: { task: false },
    done: 'Huỷ bỏ vấn đề thành công!',
  },
  solve: {
    question: 'Bạn xác nhận vấn đề này đã được giải quyết?',
    change: { typeSend: 'ANSWER', issueStatus: known.solved },
    sending: { refusal: 'Xảy ra lỗi khi thay đổi trạng thái vấn đề!' },
    done: 'Thay đổi trạng thái thành công!',
  },
} as const;

/** The issues of the store of the visit, or of all stores, and what the user does with them. */
export function useIssues(scope: 'store' | 'all') {
  const menu = useAppState((state) => state.kpiinfo);
  const visit = useAppState((state) => state.workinfo);
  const shopId = useAppState((state) => state.shopinfo?.shopId) ?? null;
  const { id: reportId, reportItem } = menu;
  const isOfStore = scope === 'store';
  const [chosen, choose] = useState<number>();
  const [busy, run] = useBusy();
  /** Ignores a second press while a question or a sheet is open. */
  const [, once] = useBusy();

  const list = { shopId: isOfStore ? shopId : null, reportId };
  const { data, change, ...loading } = useLoaded(async (): Promise<Issues | undefined> => {
    const { data, error } = await GetDataIssueReport(list);
    if (!data) return void ToastError(error, 'Thông báo', 'top');
    choose(undefined);
    const found = issuesIn(data);
    return isOfStore ? found : { ...found, issues: byStore(found.issues) };
  });
  useEvent('RELOAD_DATA_ISSUE', () => void loading.reload());
  const { statuses = [], issues = [], types = [] } = data ?? {};
  const status = statuses.find(({ id }) => id === chosen) ?? statuses[0];

  const changeIssues = (make: (issues: IssueItem[]) => IssueItem[]) =>
    change((all) => ({ ...all, issues: make(all.issues) }));
  const put = (issue: IssueItem) =>
    changeIssues((all) => all.map((one) => (one.guiid === issue.guiid ? { ...one, ...issue } : one)));

  /** Without a visit, an issue is sent for its own store and day. */
  const visitOf = (issue?: IssueItem): ReportVisit => ({
    ...(visit.shopId ? visit : { shopId: issue?.shopId, workDate: issue?.reportDate || today() }),
    reportId,
  });

  const end = (issue: IssueItem, how: keyof typeof ends) =>
    once(async () => {
      const { question, change, sending, done } = ends[how];
      const checks = [agrees('Xác nhận', question, 'Đồng ý', 'Huỷ'), online('info')];
      if (!(await runChecks(checks, undefined))) return;
      await run(async () => {
        const ended = { ...issue, ...change };
        if (!(await IssueReportUpload(ended, visitOf(issue), sending))) return;
        if (how === 'cancel') changeIssues((all) => all.filter(({ guiid }) => guiid !== issue.guiid));
        else put(ended);
        ToastSuccess(done, 'Thông báo', 'top');
      });
    });

  const settings = recordIn<IssueSettings>(reportItem) ?? {};
  const write = (issue?: IssueItem) =>
    void once(() =>
      writeIssue({
        issue,
        visit: visitOf(issue),
        list,
        settings,
        types: isOfStore ? types : undefined,
        put: issue ? put : (raised) => changeIssues((all) => [raised, ...all]),
      }),
    );

  return {
    ...loading,
    title: menu.menuNameVN,
    isLoaded: !!data,
    busy,
    issues,
    statuses: statuses.map((one) => ({
      ...one,
      count: issues.filter(({ issueStatus }) => issueStatus === one.id).length || undefined,
    })),
    status,
    choose,
    add: () => write(),
    solve: (issue: IssueItem) => void end(issue, 'solve'),
    showMore: (issue: IssueItem) =>
      showTools([
        { icon: 'pen', title: 'Chỉnh sửa vấn đề', onPress: () => write(issue) },
        { icon: 'trash', title: 'Bỏ vấn đề', isDangerous: true, onPress: () => void end(issue, 'cancel') },
      ]),
    showNotes: (issue: IssueItem) => void once(() => showNotes({ issue, statuses, visit: visitOf(issue), list, put })),
  };
}

export type IssueBoard = ReturnType<typeof useIssues>;
