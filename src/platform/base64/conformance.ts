import { type Cases, same } from '../cases';
import { decodeBase64, encodeBase64 } from '.';

export const base64Cases: Cases = {
  'texts become the Base64 of their UTF-8 bytes and come back': async () => {
    same(encodeBase64('{"name":"Tủ lạnh 😀"}'), 'eyJuYW1lIjoiVOG7pyBs4bqhbmgg8J+YgCJ9');
    for (const text of ['', 'Tủ lạnh 😀', 'đ'.repeat(100_000)]) same(decodeBase64(encodeBase64(text)), text);
  },
};
