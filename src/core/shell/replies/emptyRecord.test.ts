import { expectScreensToStand } from './everyScreen';

test('no screen breaks when the server returns an empty record', () => expectScreensToStand({}));
