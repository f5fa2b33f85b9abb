import { expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers that all is well, without data', () =>
  expectScreensToStand({ statusId: 200, status: 200 }));
