import { emptyReport, expectScreensToStand } from './everyScreen';

test('no screen breaks when the server returns a row whose values are empty', () =>
  expectScreensToStand({ statusId: 200, data: [emptyReport] }));
