import { emptyReport, expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers a row whose values are empty', () =>
  expectScreensToStand({ statusId: 200, data: [emptyReport] }));
