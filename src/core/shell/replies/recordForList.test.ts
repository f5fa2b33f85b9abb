import { expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers a record in place of a list', () =>
  expectScreensToStand({ statusId: 200, data: {} }));
