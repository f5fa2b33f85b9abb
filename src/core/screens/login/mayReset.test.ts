import { firstStop } from '@/core/checks/checks';
import { mayReset } from './mayReset';

test.each([
  ['thu ha', '', 'Tên đăng nhập không được nhập khoảng trắng!', undefined],
  ['', 'a b', 'email không được nhập khoảng trắng!', undefined],
  ['', 'ha', 'Bạn chưa nhập tên đăng nhập!', 'username'],
  ['ha', '', 'Bạn chưa nhập email!', 'email'],
  ['ha', 'mail.example', 'Không đúng định dạng mail!', 'email'],
])('"%s" and "%s": %s', async (username, email, text, field) => {
  expect(await firstStop([mayReset('toast')], { username, email })).toMatchObject({ text, at: { field } });
});

test('a name and an address will do', () => expect(mayReset('toast')({ username: 'ha', email: '@' })).toBeUndefined());
