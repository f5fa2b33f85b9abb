import { expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers rows of any kind', () =>
  expectScreensToStand({ statusId: 200, data: [null, 'text', [{}], {}] }));
