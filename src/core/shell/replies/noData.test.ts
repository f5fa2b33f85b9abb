import { expectScreensToStand } from './everyScreen';

test('no screen breaks when the server accepts but returns no data', () =>
  expectScreensToStand({ statusId: 200, status: 200 }));
