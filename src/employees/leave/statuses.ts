import type { ResignRequest } from '@/storage/employee/Employee';

/** The statuses of a request, by its `confirm`. */
export const statuses = [
  { id: 3, tabName: 'Chưa xác nhận', color: 'warning' },
  { id: 1, tabName: 'Đồng ý', color: 'success' },
  { id: 0, tabName: 'từ chối', color: 'danger' },
] as const;

const [pending] = statuses;

export const statusOf = ({ confirm }: ResignRequest) =>
  statuses.find(({ id }) => String(id) === String(confirm)) ?? pending;

export const isPending = (request: ResignRequest) => statusOf(request) === pending;
