/*
 * Builds the overview page, where one can watch what the server received and make it misbehave.
 * `overview` puts the forms of `controls` above `livePart`, which shows the latest reports, files
 * and requests. A script in the page fetches `livePart` again every two seconds and replaces just
 * that part. The forms lie outside it, so they show the faults as they were when the page was
 * loaded; sending a form leads back to a fresh page.
 */
import { html, raw } from 'hono/html';
import type { Field } from '../answer.ts';
import { timeText } from '../clock.ts';
import { titleOf } from '../data/menus.ts';
import { accounts, firstPassword } from '../data/people.ts';
import { type Report, reports } from '../families/upload.ts';
import { faultKinds } from '../faults.ts';
import type { Received } from '../state.ts';
import { frame } from './frame.ts';

/**
 * Limits both the files and the requests. The newest are cut from the end of the list and then
 * reversed, so they come first. Reports have their own limit of 12.
 */
const recent = 40;
/**
 * The first 11 characters are the date and its separator, so the time of day is left.
 */
const clock = (time: string) => timeText(Date.parse(time)).slice(11);
const json = (value: unknown) => JSON.stringify(value, null, 2);

function requestRow({ method, path, headers, body, time, status, answer }: Received) {
  // `Object` turns an answer of null or undefined into an empty object, which can be taken apart
  // without an error. The body's `status` is renamed because `status` here is the HTTP one.
  const { statusId, status: code, messager } = Object(answer) as Record<string, unknown>;
  // A refusal may come with a good HTTP status, so the code in the body counts too: HTTP 200 with
  // a `statusId` of 400 is marked as bad, while a body with neither code passes.
  const accepted = status < 300 && [undefined, 100, 200].includes((statusId ?? code) as number | undefined);
  return html`<tr>
    <td>${clock(time)}</td>
    <td>
      <details>
        <summary>${method} <b>${path}</b></summary>
        <pre>${json({ headers, body })}</pre>
        <pre>${json(answer)}</pre>
      </details>
    </td>
    <td class="${accepted ? '' : 'bad'}">${status}</td>
    <td>${messager ?? ''}</td>
  </tr>`;
}

/** A report's rows with the columns that they have in common. */
function reportCard({ world }: Field, { employeeId, shopId, reportId, reportDate, rows, photos }: Report) {
  // A report saved with store 0 finds no store of that number and gets the fallback.
  const store = world.stores.find((one) => one.shopId === shopId)?.shopName ?? 'No store';
  const who = accounts.find(({ id }) => id === employeeId)?.name;
  // The first row alone decides the columns, at most eight. A later row shows a blank for a column
  // it lacks, and its extra values are left out.
  const columns = Object.keys(rows[0] ?? {}).slice(0, 8);
  return html`<div class="card">
    <h3>${titleOf(reportId)} · ${store}</h3>
    <small>${reportDate} · ${who} · ${rows.length} rows, ${photos.length} photos</small>
    <table>
      <tr>${columns.map((name) => html`<th>${name}</th>`)}</tr>
      ${rows.slice(0, 20).map((row) => {
        const values = row as Record<string, unknown>;
        return html`<tr>${columns.map((name) => html`<td>${String(values[name] ?? '')}</td>`)}</tr>`;
      })}
    </table>
  </div>`;
}

/** What changes while the page is open. */
export const livePart = (field: Field) => html`
  <h2>Reports</h2>
  <div class="cards">
    ${reports(field.state)
      .all()
      .slice(-12)
      .reverse()
      .map((report) => reportCard(field, report))}
  </div>
  <h2>Photos and files</h2>
  <div class="photos">
    ${field.state
      .files()
      .slice(-recent)
      .reverse()
      .map(
        ({ path, length, times }) => html`<figure>
          <a href="/${path}"><img src="/${path}" alt="" loading="lazy" /></a>
          ${path.split('/').at(-1)}<br />
          <span class="faint">${Math.ceil(length / 1024)} KB${times > 1 ? `, arrived ${times} times` : ''}</span>
        </figure>`,
      )}
  </div>
  <h2>Recent requests</h2>
  <div class="card">
    <table>
      ${field.state.received().slice(-recent).reverse().map(requestRow)}
    </table>
  </div>`;

/**
 * The field names and option values are what the actions in `controls.ts` read, so both have to
 * change together. The kinds of fault have no `value`, so their text is sent. A blank beginning
 * fits any path, hence "Everything" in the list of active faults.
 */
const controls = ({ faults }: Field) => html`<div class="cards">
  <form class="card" method="post" action="/demo/push">
    <h3>Send a message</h3>
    <label>Kind
      <select name="kind">
        <option value="notice">Notice</option>
        <option value="InApp">In-app page with buttons</option>
        <option value="REQUEST">Request for the display report of the first store</option>
      </select>
    </label>
    <label>Title <input name="title" value="Nhắc báo cáo" required /></label>
    <label>Text <textarea name="body" rows="2" required>Vui lòng gửi báo cáo trưng bày trước 17 giờ.</textarea></label>
    <button>Send</button>
  </form>
  <form class="card" method="post" action="/demo/fail">
    <h3>Let requests fail</h3>
    <label>Address begins with <input name="path" value="upload" /></label>
    <label>How
      <select name="how">${faultKinds.map((kind) => html`<option>${kind}</option>`)}</select>
    </label>
    <button>Fail</button>
  </form>
  ${[...faults.set].map(
    ([path, { how }]) => html`<form class="card" method="post" action="/demo/mend">
      <h3 class="bad">${path || 'Everything'}: ${how}</h3>
      <input type="hidden" name="path" value="${path}" />
      <button>Mend</button>
    </form>`,
  )}
  <form class="card" method="post" action="/demo/survey">
    <h3>Require a survey</h3>
    <label>Title <input name="title" value="Khảo sát môi trường làm việc" required /></label>
    <button>Require</button>
  </form>
  <form class="card" method="post" action="/demo/ship">
    <h3>Send ordered material on its way</h3>
    <button>Ship</button>
  </form>
  <form class="card" method="post" action="/demo/forget">
    <h3>Lock all phones that an edition registers</h3>
    <button>Lock</button>
  </form>
</div>`;

/** Brings the changing part up to date without touching what is being typed or read. */
const refresh = `setInterval(async () => {
  const part = document.getElementById('live');
  if (document.hidden || part.querySelector('details[open]')) return;
  const page = await fetch('/demo/live').catch(() => undefined);
  if (!page) return;
  const text = await page.text();
  if (text !== part.dataset.text) part.innerHTML = part.dataset.text = text;
}, 2000);`;

/**
 * `raw` keeps `html` from escaping the quotes and arrows of the script, which would no longer run.
 * The page and `/demo/live` use the same `livePart`, so the script can swap one for the other. Its
 * first answer is always put in, as no earlier text is remembered; after that an unchanged answer
 * leaves the page alone.
 */
export const overview = (field: Field) =>
  frame(
    'Demonstration field server',
    `Accounts: ${accounts.map(({ login }) => login).join(', ')}. Password: ${firstPassword}`,
    html`${controls(field)}<div id="live">${livePart(field)}</div><script>${raw(refresh)}</script>`,
  );
