import { decodeBase64 } from '@/platform/base64';
import { keyValue } from '@/platform/keyValue';
import type { TrainingItem } from '@/storage/library/courses';
import { linksOf, positionsOf } from './courses';

const course: TrainingItem = {
  title: 'Tư vấn',
  positionName: 'PG',
  linkTraining: 'https://quellora.example/t?d=',
  linkResult: 'https://elsewhere.example/t?d=',
  linkEvaluate: null,
  trainerCode: 'GV01',
  shopId: 0,
};

test('the positions are in the order of the courses, and courses without a position are together', () => {
  const courses = ['PG', '', 'SR', 'PG', null].map((positionName) => ({ ...course, positionName }));
  expect(positionsOf(courses)).toEqual(['PG', 'NONE', 'SR']);
});

test.each([
  [0, 77],
  [5, 5],
])('a page of the training site gets the user and a store; store of the course: %s', async (shopId, CoachingID) => {
  await keyValue.set('Employee', '{"employeeId":7,"accountId":1}');
  const { LinkTraining, ...others } = await linksOf({ ...course, shopId }, 77);
  expect(others).toEqual({ LinkResult: course.linkResult, LinkEvaluate: '' });
  const [address, payload = ''] = LinkTraining.split('?d=');
  expect(address).toBe('https://quellora.example/t');
  expect(decodeBase64(payload)).toBe(
    `{"LoginID":"","AccountId":1,"EmployeeId":7,"DeviceID":"test-phone","LoginIDForRP":"GV01","CoachingID":${CoachingID}}`,
  );
});
