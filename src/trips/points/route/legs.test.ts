import { lineOf, pinsOf } from './legs';

const at = (lat: number, lng: number) => ({ lat, lng });
const distance = { value: 1, text: '1 m' };

test('the line of a route goes from step to step, with pins at the ends of its legs', () => {
  const legs = [
    {
      distance,
      start_location: at(1, 1),
      start_address: 'Đầu',
      steps: [{ polyline: { points: '_p~iF~ps|U_ulLnnqC_mqNvxq`@' }, start_location: at(0, 0) }],
    },
    {
      distance,
      start_location: at(2, 2),
      end_location: at(3, 3),
      end_address: 'Cuối',
      steps: [{ polyline: { points: '' }, start_location: at(2, 2) }, {}],
    },
  ];
  expect(lineOf(legs).map(({ latitude, longitude }) => [latitude, longitude])).toEqual([
    [38.5, -120.2],
    [40.7, -120.95],
    [43.252, -126.453],
    [2, 2],
  ]);
  expect(pinsOf(legs, 'red').map(({ latitude, title }) => [latitude, title])).toEqual([
    [1, 'Đầu'],
    [2, undefined],
    [3, 'Cuối'],
  ]);
  expect([lineOf([]), pinsOf([], 'red')]).toEqual([[], []]);
});
