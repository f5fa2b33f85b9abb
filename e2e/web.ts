import { readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
  '.png': 'image/png',
  '.json': 'application/json',
};

/** Placeholders in the build that all flows share. The host name of a page determines their values. */
export const placeholders = { edition: '@edition@', server: '@server@' };

/** `zeph-4700.localhost` is the build of the edition "zeph" against the field server on port 4700. */
export const pageHost = (edition: string, port: number) => `${edition}-${port}.localhost`;

/** Serves a web build on a free port. */
export function serveBuild(folder: string): Promise<{ port: number; close: () => void }> {
  const ready = new Map<string, Buffer>();
  /** Returns a file with the edition and the field server that the host name stands for. */
  const read = (file: string, host: string) => {
    if (extname(file) !== '.js') return readFileSync(file);
    const [edition = 'demo', port = '4600'] = host.split('.')[0]?.split('-') ?? [];
    const key = `${file} ${edition} ${port}`;
    const text = () =>
      readFileSync(file, 'utf8')
        .replaceAll(placeholders.edition, edition)
        .replaceAll(placeholders.server, `http://localhost:${port}/`);
    const body = ready.get(key) ?? Buffer.from(text());
    ready.set(key, body);
    return body;
  };
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent((request.url ?? '/').split('?')[0] ?? '/'));
    let file = join(folder, path);
    if (!statSync(file, { throwIfNoEntry: false })?.isFile()) file = join(folder, 'index.html');
    const type = types[extname(file)] ?? 'application/octet-stream';
    response.writeHead(200, { 'Content-Type': type }).end(read(file, request.headers.host ?? ''));
  });
  return new Promise((resolve) => {
    server.listen(0, '127.0.0.1', () => {
      const address = server.address();
      resolve({ port: typeof address === 'object' && address ? address.port : 0, close: () => server.close() });
    });
  });
}
