import { renderHook } from '@testing-library/react-native';
import { useSendOnce } from './useSendOnce';

const text = 'from the server';
const accepted = { isAccepted: true, isLost: false, text };
const refused = { isAccepted: false, isLost: false, text };
const lost = { isAccepted: false, isLost: true, text };
const offline = () => Promise.reject(new Error('offline'));

test('what has arrived without an answer does not go again, and what has not does', async () => {
  const { result } = await renderHook(useSendOnce);
  const server = { send: jest.fn(), look: jest.fn() };
  const send = async (answer: object, look?: boolean | (() => Promise<never>)) => {
    server.send.mockClear().mockResolvedValue(answer);
    server.look.mockReset().mockImplementation(typeof look === 'function' ? look : async () => look);
    const { isAccepted } = await result.current(server.send, server.look).catch(() => ({ isAccepted: 'unknown' }));
    return [isAccepted, server.send.mock.calls.length, server.look.mock.calls.length];
  };
  expect(await send(refused)).toEqual([false, 1, 0]);
  expect(await send(lost, offline)).toEqual([false, 1, 1]);
  expect(await send(accepted, offline)).toEqual(['unknown', 0, 1]);
  expect(await send(lost, false)).toEqual([false, 1, 2]);
  expect(await send(accepted, true)).toEqual([true, 0, 1]);
  expect(await send(accepted, false)).toEqual([true, 1, 1]);
});

test('what has arrived is found at once', async () => {
  const { result } = await renderHook(useSendOnce);
  const answer = await result.current(
    async () => lost,
    async () => true,
  );
  expect(answer).toEqual({ isAccepted: true, isLost: false, text: 'Đã gửi dữ liệu lên hệ thống' });
});
