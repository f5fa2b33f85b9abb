import { html } from 'hono/html';
import { frame } from './frame.ts';

/**
 * Returns the record that the application appends to a page's address in Base64, with the length of the token instead
 * of the token.
 */
export function identityIn(address: string): Record<string, unknown> {
  const query = new URL(address).searchParams;
  const text = query.get('data') ?? query.get('appShare') ?? query.get('appshare') ?? '';
  try {
    // In a query, the "+" of Base64 is read as a blank.
    const { token, ...identity } = JSON.parse(Buffer.from(text.replaceAll(' ', '+'), 'base64').toString());
    return token ? { ...identity, token: `${String(token).length} characters` } : identity;
  } catch {
    return {};
  }
}

export const surveyForm = (title: string) =>
  frame(
    title,
    'Câu trả lời của bạn giúp công ty phục vụ tốt hơn.',
    html`<form class="card" method="post">
      <label>Bạn hài lòng với công việc ở mức nào?
        <select name="satisfaction"><option>Rất hài lòng</option><option>Hài lòng</option><option>Chưa hài lòng</option></select>
      </label>
      <label>Bạn cần thêm điều gì? <textarea name="wish" rows="3"></textarea></label>
      <button>Gửi khảo sát</button>
    </form>`,
  );

export const thanks = frame('Cảm ơn bạn', 'Khảo sát đã được gửi.', html`<p>Bạn có thể bấm "Hoàn thành".</p>`);

/** A page that shows the user's data from its address. */
export const identityPage = (title: string, address: string) =>
  frame(
    title,
    'Trang web của dịch vụ',
    html`<div class="card"><table>
      ${Object.entries(identityIn(address)).map(([name, value]) => html`<tr><th>${name}</th><td>${String(value)}</td></tr>`)}
    </table></div>`,
  );
