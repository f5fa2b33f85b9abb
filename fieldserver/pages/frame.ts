/*
 * Gives the pages one common HTML frame: a header with a title and a line of text, then the
 * content, all with the same inline style. `title` and `line` are plain texts that `html` escapes,
 * while `content` is already built by `html` and is inserted as it is.
 */
import { html } from 'hono/html';

/**
 * This is a plain text, so `html` escapes it on its way into the page, and a style element does
 * not decode entities. Quotes, "&" and ">" would therefore break a rule: write selectors and font
 * names without them. The fourth digit of `#8884` and `#8881` is opacity, about 27% and 7%, which
 * lets the grey work on light and dark backgrounds.
 */
const style = `
  :root { color-scheme: light dark; --main: #17568c; --line: #8884; --soft: #8881; }
  * { box-sizing: border-box; }
  body { margin: 0; font: 15px/1.5 system-ui, sans-serif; }
  header { background: var(--main); color: #fff; padding: 20px 24px; }
  header h1 { margin: 0; font-size: 22px; }
  header p { margin: 4px 0 0; opacity: .85; }
  main { max-width: 1400px; margin: 0 auto; padding: 16px 24px 48px; }
  h2 { font-size: 17px; margin: 28px 0 10px; }
  h3 { font-size: 15px; margin: 0 0 8px; }
  small, .faint { opacity: .7; }
  table { border-collapse: collapse; width: 100%; font-size: 14px; }
  th, td { text-align: left; padding: 6px 10px; border-bottom: 1px solid var(--line); vertical-align: top; }
  th { font-weight: 600; white-space: nowrap; }
  .bad { color: #d33; font-weight: 600; }
  .card { border: 1px solid var(--line); border-radius: 12px; padding: 14px 16px; overflow-x: auto; }
  .cards { display: grid; gap: 14px; align-items: start; grid-template-columns: repeat(auto-fit, minmax(270px, 1fr)); }
  .photos { display: grid; gap: 12px; grid-template-columns: repeat(auto-fill, minmax(150px, 1fr)); }
  .photos img { width: 100%; height: 130px; object-fit: cover; border-radius: 8px; background: var(--soft); }
  figure { margin: 0; font-size: 12px; overflow-wrap: anywhere; }
  label { display: block; margin: 0 0 10px; }
  input, select, textarea { display: block; width: 100%; padding: 9px 10px; font: inherit; border: 1px solid var(--line); border-radius: 8px; }
  button { min-height: 44px; padding: 8px 18px; font: inherit; font-weight: 600; color: #fff; background: var(--main); border: 0; border-radius: 8px; cursor: pointer; }
  button:active { opacity: .8; }
  pre { margin: 6px 0; padding: 10px; max-height: 260px; overflow: auto; background: var(--soft); border-radius: 8px; white-space: pre-wrap; overflow-wrap: anywhere; font-size: 12px; }
  summary { cursor: pointer; }
`;

/**
 * A plain string does not fit this type, so markup has to come from `html`, which escapes the
 * values put into it.
 */
type Content = ReturnType<typeof html>;

/** A page of the field server. */
export const frame = (title: string, line: string, content: Content) => html`<!doctype html>
  <html lang="vi">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>${style}</style>
    </head>
    <body>
      <header><h1>${title}</h1><p>${line}</p></header>
      <main>${content}</main>
    </body>
  </html>`;
