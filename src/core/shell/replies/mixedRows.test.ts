import { expectScreensToStand } from './everyScreen';

test('no screen breaks when the server returns rows of any kind', () =>
  expectScreensToStand({ statusId: 200, data: [null, 'text', [{}], {}] }));
