import { calendarTime } from '@/core/format/dates';
import type { InAppMessage } from '@/core/messages/requests';
import { company } from '@/editions/config';

const style = `
  body { margin: 0; min-height: 100vh; display: flex; flex-direction: column; font: 17px/1.55 -apple-system, Roboto, "Segoe UI", sans-serif; color: #1b1c1e; overflow-wrap: break-word }
  main { flex: 1; padding: 16px }
  main > :first-child { margin-top: 0 }
  img, video, table { max-width: 100%; height: auto }
  .posted { text-align: right; font-style: italic; font-size: 14px; color: #c62828 }
  footer { padding: 16px; text-align: center; font-size: 13px; color: #55585d; background: #f1f2f7 }
  footer div { margin: 2px 0 }`;

const footer = [
  company.legalName,
  company.street,
  `© ${new Date().getFullYear()} ${company.shortName}. Bảo lưu mọi quyền.`,
];

/** A pressed link does not leave the page: its address is sent to the application. */
const script = `
  document.addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link) return;
    event.preventDefault();
    window.ReactNativeWebView.postMessage(link.getAttribute('href') || '');
  });`;

/**
 * The page of an in-app message. Its content is the server's HTML. Pictures with http addresses are loaded over https,
 * because phones load nothing else.
 */
export const inAppPage = ({ content, createdDate }: InAppMessage) => `<!doctype html>
<html lang="vi">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${style}</style>
</head>
<body>
<main>${content}<p class="posted">Đã đăng ${calendarTime(createdDate)}</p></main>
<footer>${footer.map((line) => `<div>${line}</div>`).join('')}</footer>
<script>${script}</script>
</body>
</html>`;
