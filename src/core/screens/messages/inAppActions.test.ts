import { actionsOf, feedbackFault } from './inAppActions';

test.each(['', null, undefined, '{}', 'null', '[]'])('the config %p asks for nothing', (config) =>
  expect(actionsOf(config)).toEqual([]),
);

test('a feedback has the length that its first field asks for', () => {
  const actions = [
    { name: 'FeedBack', label: 'ý kiến', noteLength: 10 },
    { name: 'FeedBack', label: 'khác' },
  ];
  expect(feedbackFault(actions, 'abcd')).toBe('Vui lòng nhập ý kiến tối thiểu 10 kí tự (4/10)');
  expect(feedbackFault(actions, '0123456789')).toBeUndefined();
  expect(feedbackFault([{ name: 'ReadButton', label: 'Đã đọc' }], '')).toBeUndefined();
});
