import { expectScreensToStand } from './everyScreen';

test('no screen breaks when the server returns a record instead of a list', () =>
  expectScreensToStand({ statusId: 200, data: {} }));
