import type { Secrets } from './types';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const answer = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Waits until the transaction is complete. Only then is the change saved. */
const saved = ({ transaction }: IDBObjectStore) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });

function once<T>(make: () => Promise<T>) {
  let made: Promise<T> | undefined;
  return () => {
    made ??= make();
    return made;
  };
}

const database = once(() => {
  const request = indexedDB.open('secrets', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('sealed');
  };
  return answer(request);
});

const store = async (name: 'keys' | 'sealed', mode: IDBTransactionMode) =>
  (await database()).transaction(name, mode).objectStore(name);

/**
 * The encryption key, made once for this browser and not readable by scripts. If two tabs make one, the first is used.
 */
const key = once(async () => {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const keys = await store('keys', 'readwrite');
  const known = await answer<CryptoKey | undefined>(keys.get('key'));
  if (known) return known;
  keys.add(fresh, 'key');
  await saved(keys);
  return fresh;
});

export const secrets: Secrets = {
  async get(name) {
    const sealed = await answer<Sealed | undefined>((await store('sealed', 'readonly')).get(name));
    if (!sealed) return null;
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await key(), sealed.data);
    return new TextDecoder().decode(text);
  },
  async set(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key(), new TextEncoder().encode(value));
    const all = await store('sealed', 'readwrite');
    all.put({ iv, data } satisfies Sealed, name);
    await saved(all);
  },
  async remove(name) {
    const all = await store('sealed', 'readwrite');
    all.delete(name);
    await saved(all);
  },
};
