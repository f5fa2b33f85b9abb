/*
 * Builds the page that explains a timesheet's shift codes and colours, once when the module loads,
 * since nothing in it depends on a request.
 */
import { html } from 'hono/html';
import { decided, late, shifts } from '../data/timesheets.ts';
import { frame } from './frame.ts';

const colors = [
  [late, 'Đi trễ hoặc về sớm'],
  [decided, 'Quản lý đã xác nhận'],
  ['#c2c2c280', 'Không có ca'],
];

/** What the marks of a timesheet mean. */
export const legend = frame(
  'Chú thích bảng công',
  'Ca làm việc và màu của ngày',
  html`<div class="card"><table>
    ${shifts.map(({ ShiftCode, ShiftName }) => html`<tr><th>${ShiftCode}</th><td>${ShiftName}</td></tr>`)}
    ${colors.map(([color, text]) => html`<tr><th style="background:${color}"></th><td>${text}</td></tr>`)}
  </table></div>`,
);
