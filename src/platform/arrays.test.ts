test('an engine that lacks the copying methods of arrays gets them', () => {
  const { toSorted, toReversed, with: change } = Array.prototype;
  const own = { toSorted, toReversed, with: change };
  for (const name of Object.keys(own)) Reflect.deleteProperty(Array.prototype, name);
  jest.isolateModules(() => require('./arrays'));
  const numbers = [10, 9, 1];
  const copies = [numbers.toSorted((one, other) => one - other), numbers.toReversed(), numbers.with(-1, 5)];
  const listed = Object.keys(Array.prototype);
  Object.assign(Array.prototype, own);
  expect([...copies, numbers, listed]).toEqual([[1, 9, 10], [1, 9, 10], [10, 9, 5], [10, 9, 1], []]);
});
