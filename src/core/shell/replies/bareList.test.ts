import { emptyReport, expectScreensToStand } from './everyScreen';

test('no screen breaks when the server returns a bare list', () => expectScreensToStand([null, emptyReport]));
