/*
 * Plays a user at the screen: each step looks for a label, waits until it appears, and sends the
 * node the events of a touch or an input. The steps have no other sign that a screen is ready, so
 * each label must belong to what the previous step opens.
 */
import { performance } from 'node:perf_hooks';
import { allNodes, type Node, send, textOf } from './screen.ts';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const labelOf = (node: Node) =>
  node.view.type === 'RCTText' ? textOf(node) : (node.props.accessibilityLabel ?? node.props.placeholder);

/** Waits for a text, a button or a field. If several have the label, returns the one in front. */
async function find(label: string) {
  const end = performance.now() + 15_000;
  while (performance.now() < end) {
    // Reads the nodes anew in each round, because the screen may change during the wait.
    const found = allNodes().findLast((node) => labelOf(node) === label);
    if (found) return found;
    await wait(50);
  }
  const texts = allNodes()
    .filter(({ view }) => view.type === 'RCTText')
    .map(textOf)
    .filter(Boolean);
  throw new Error(
    `"${label}" is not on the screen. ${texts.length ? `It shows:\n${texts.join(' | ')}` : 'It is empty.'}`,
  );
}

async function press(label: string) {
  const node = await find(label);
  const touch = { target: node.view.tag, identifier: 1, pageX: 0, pageY: 0, timestamp: performance.now() };
  send(node, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
  await wait(50);
  // `touches` lists the fingers still on the screen, so it is empty at the end, while
  // `changedTouches` names the one that was lifted.
  send(node, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
}

async function type(label: string, text: string) {
  send(await find(label), 'topChange', { text, eventCount: 1 });
}

/** Signs in, starts the day and checks in at the first store. */
export async function playDay() {
  await type('Tên đăng nhập', 'promoter');
  await type('Mật khẩu', 'quellora1');
  await press('Đăng nhập');
  await press('Danh sách cửa hàng');
  await press('Start');
  await press('Ok');
  await press('Mã CH:HCM0001');
  await press('CheckIn');
  await press('Chụp');
  await press('Lưu');
  await find('Chấm công thành công');
}
