import { emptyReport, expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers a bare list', () => expectScreensToStand([null, emptyReport]));
