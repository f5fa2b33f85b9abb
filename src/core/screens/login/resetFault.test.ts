import { resetFault } from './resetFault';

test.each([
  ['thu ha', '', 'Tên đăng nhập không được nhập khoảng trắng!', undefined],
  ['', 'a b', 'email không được nhập khoảng trắng!', undefined],
  ['', 'ha', 'Bạn chưa nhập tên đăng nhập!', 'username'],
  ['ha', '', 'Bạn chưa nhập email!', 'email'],
  ['ha', 'mail.example', 'Không đúng định dạng mail!', 'email'],
])('"%s" and "%s": %s', (username, email, text, field) => expect(resetFault(username, email)).toEqual({ text, field }));

test('a name and an address will do', () => expect(resetFault('ha', '@')).toBeUndefined());
