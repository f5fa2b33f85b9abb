import { cameraSettings } from './cameraSettings';
import { lensOf, shutterOf } from './looks';
import { type CameraParams, modeOf } from './modes';

const fix = { latitude: 10, longitude: 106, accuracy: 5, mocked: false, timestamp: 0 };

test.each<[string, CameraParams, object, 'front' | 'back']>([
  ['an attendance mark', { reportId: 1, photoType: 0 }, {}, 'front'],
  ['a mark whose numbers are texts', { reportId: '1', photoType: '0' }, {}, 'front'],
  ['a face', { photoType: 'EMPLOYEE' }, {}, 'front'],
  ['a report', { reportId: 201 }, {}, 'back'],
  ['a mark of someone of the office', { reportId: 1 }, { typeId: 110 }, 'back'],
  ['a flipped camera', { reportId: 1 }, { isFlipped: true }, 'back'],
  ['a store that names the lens', { reportId: 1 }, { isFlipped: true, cameraConfig: '{"cameraId":"front"}' }, 'front'],
])('the lens of %s', (_, params, more: { cameraConfig?: string; isFlipped?: boolean }, lens) => {
  const looks = { mode: modeOf(params), isScanner: false, isFlipped: false, ...more };
  expect(lensOf(cameraSettings(more), looks)).toBe(lens);
});

test.each([
  ['before the first position', undefined, '', 'null', 'countdown'],
  ['a store without settings', fix, '', 'null', 'button'],
  ['a store with settings', fix, '', '{}', 'countdown'],
  ['while the phone is too far', fix, 'far', '{}', undefined],
])('the shutter: %s', (_, known, message, config, shutter) => {
  expect(shutterOf({ fix: known, message }, { timeAutoTake: 5 }, { shopinfo: { config } })).toBe(shutter);
});
