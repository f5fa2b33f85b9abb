import { effectsOf } from './pushEffects';

test.each([
  ['an in-app message opens', { data: { type: 'InApp', messengerId: '57' } }, { inAppId: 57 }],
  ['one without an id closes the open one', { data: { type: 'InApp' } }, { inAppId: 0 }],
  [
    'a manager asks for a report',
    { notification: { body: 'Gửi lại' }, data: { type: 'REQUEST', shopId: '12', reportId: '45' } },
    { words: 'Gửi lại', task: { shopId: 12, reportId: 45 }, banner: true },
  ],
  [
    'any other type shows the banner',
    { notification: { title: 'Phiếu lương' }, data: { type: 'Payslip' } },
    { banner: true },
  ],
  ['so does a message without data', { notification: { body: 'Xin chào' } }, { banner: true }],
  ['there is no banner without words', { notification: {}, data: { type: 'Payslip' } }, { banner: false }],
])('%s', (_, message, effects) => expect(effectsOf(message)).toEqual(effects));
