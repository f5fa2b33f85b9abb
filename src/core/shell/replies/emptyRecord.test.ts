import { expectScreensToStand } from './everyScreen';

test('every screen stands when the server answers an empty record', () => expectScreensToStand({}));
