// Stands in for React Native's networking. Every request goes to the field server, whatever host it names.
import { Buffer } from 'node:buffer';
import { request } from 'node:http';
import { URL } from 'node:url';
import { emit } from './engine.ts';

interface Blob {
  blobId: string;
}
interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
}

/**
 * Holds each reply's body, and the empty blobs that the application creates, until `readAsText`
 * looks them up by id.
 */
const blobs = new Map<string, Buffer>();

function send(server: string, id: number, { method, url, headers, data }: Request) {
  const { pathname, search } = new URL(url);
  const call = request(new URL(pathname + search, server), { method, headers }, async (reply) => {
    const body = Buffer.concat(await reply.toArray());
    // React Native's `fetch` wants every reply as a blob.
    const blobId = `reply-${id}`;
    // The body must be stored before the events name its blob, or a read in answer to them could
    // find nothing.
    blobs.set(blobId, body);
    emit('didReceiveNetworkResponse', [id, reply.statusCode, reply.headers, url]);
    emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: body.length }]);
    emit('didCompleteNetworkResponse', [id, null]);
  });
  // A failed connection completes the request through the same event as a reply, with the message
  // in place of null.
  call.on('error', ({ message }) => emit('didCompleteNetworkResponse', [id, message]));
  call.end(data.string);
}

let last = 0;

export const networkModules = (platform: string, server: string) => ({
  Networking: {
    sendRequest:
      platform === 'android'
        ? (method: string, url: string, id: number, headers: [], data: Request['data']) =>
            send(server, id, { method, url, headers: Object.fromEntries(headers), data })
        : (query: Request, started: (id: number) => void) => {
            // Here the caller gives no id and learns it from this callback, before any event can
            // name it. On Android the caller brings its own id, so `last` stays unused.
            started(++last);
            send(server, last, query);
          },
  },
  BlobModule: {
    addNetworkingHandler: () => undefined,
    createFromParts: (_parts: [], id: string) => blobs.set(id, Buffer.from('')),
  },
  FileReaderModule: { readAsText: async ({ blobId }: Blob) => blobs.get(blobId)?.toString() },
});
