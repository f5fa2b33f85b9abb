/*
 * Checks the tables of rules that decide what a home opens, for a pressed menu row and for a push
 * message. Menu rows go through pageOf with the rule of an edition, which gives a target or
 * nothing. A further test decodes the record that pageOf appends to the address. The push test
 * combines follows and lists of a rule, as the home does when a message is opened.
 */
import type { MenuItem } from '@/core/state/types';
import { plxApp, quiraApp, tovrinApp, wendalApp, zephApp } from '@/editions/config';
import { type MenuRule, pageOf } from '@/menus/menuRule';
import { decodeBase64 } from '@/platform/base64';
import { keyValue } from '@/platform/keyValue';
import type { PushData } from '@/platform/push/types';
import { dunmaroRule, functionRule, glnRule, velmarRule, volnaRule, zephRule } from './menuRules';
import { type Opening, pushRules } from './parts/pushRules';

const page = 'https://web.quellora.example/?d=';
const shared = 'http://localhost/?appShare=';

// What a press opens. A text: a web page on that screen. Undefined: a web page in the browser above the home. False: no
// web page.
test.each<[string, MenuRule, Partial<MenuItem>, string | null | undefined | false]>([
  ['Zeph tells training by the address', zephRule, { pageName: 'web', reportItem: `${page}trainee` }, 'trainee'],
  ['Zeph, a training without one', zephRule, { pageName: 'trainee', reportItem: null }, false],
  ['Dunmaro', dunmaroRule, { pageName: 'trainee', reportItem: page }, undefined],
  ['Velmar knows no training', velmarRule, { pageName: 'trainee', reportItem: page }, undefined],
  ['GLN', glnRule, { pageName: 'coaching', reportItem: page }, 'coaching'],
  ['GLN, training', glnRule, { pageName: 'trainee', reportItem: page }, 'trainee'],
  ['Volna', volnaRule, { pageName: 'webview', reportItem: shared }, undefined],
  ['Volna, an address on another screen', volnaRule, { pageName: 'web', reportItem: page }, false],
])('%s', async (_, rule, row, route) => {
  const target = await pageOf({ id: 5, ...row } as MenuItem, rule);
  // False and undefined differ here: false expects no target at all, undefined expects a target
  // whose route is undefined.
  if (route === false) expect(target).toBeUndefined();
  else expect(target).toMatchObject({ route });
});

test('the data about the user that web pages get', async () => {
  await keyValue.set('Employee', JSON.stringify({ employeeId: 7, employeeName: 'Nguyễn Thị Đào' }));
  // Cuts the row's own address off the result, so that only the appended record is left, and
  // decodes it from Base64 to JSON. An empty record is returned before JSON.parse, which would
  // throw on it.
  const told = async (rule: MenuRule, reportItem: string) => {
    const target = await pageOf({ id: 5, pageName: 'webview', reportItem } as MenuItem, rule);
    const record = target?.page.urlPage.slice(reportItem.length);
    return record && JSON.parse(decodeBase64(record));
  };
  // The two rules differ in the name: GLN's record has it without Vietnamese marks, Volna's keeps
  // them. The menuId is the id of the row, 5.
  expect(await told(glnRule, page)).toMatchObject({ employeeName: 'Nguyen Thi Dao', menuId: 5 });
  expect(await told(volnaRule, shared)).toMatchObject({ employeeName: 'Nguyễn Thị Đào' });
  expect(await told(volnaRule, 'http://localhost/?page=')).toBe('');
});

test('the photo library opens without a row', () => {
  expect(functionRule.paramsOf({ pageName: 'gallary' } as MenuItem)).toBeUndefined();
});

// Both halves of a rule must agree. For plxApp, follows holds 'initial' alone, so 'opened' fails
// although lists returns true. For zephApp, 'initial' is followed, but lists accepts 'opened'
// only. For wendalApp, follows is empty, so lists is not even asked.
test.each<[keyof typeof pushRules, Opening, PushData, boolean]>([
  [tovrinApp, 'initial', {}, true],
  [quiraApp, 'opened', {}, true],
  [plxApp, 'opened', {}, false],
  [zephApp, 'initial', { hyperLinks: '' }, false],
  [zephApp, 'opened', {}, true],
  [wendalApp, 'opened', { hyperLinks: '' }, false],
])('%s, a message without a link (%s, %j): the list of messages opens: %s', (edition, how, data, isListed) => {
  const rule = pushRules[edition];
  expect(rule?.follows.includes(how) && rule.lists(data, how)).toBe(isListed);
});
