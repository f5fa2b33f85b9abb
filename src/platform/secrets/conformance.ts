import { type Cases, same } from '../cases';
import { secrets } from '.';

export const secretsCases: Cases = {
  'a secret is kept, replaced and removed': async () => {
    same(await secrets.get('none'), null);
    // At the same time, as during a sign-in: both must use the same encryption key.
    await Promise.all([secrets.set('ONE-SECRET', 'mật khẩu 😀'), secrets.set('OTHER-SECRET', 'x'.repeat(5000))]);
    same(await secrets.get('ONE-SECRET'), 'mật khẩu 😀');
    await secrets.set('ONE-SECRET', 'khác');
    same([await secrets.get('ONE-SECRET'), (await secrets.get('OTHER-SECRET'))?.length], ['khác', 5000]);
    await secrets.remove('ONE-SECRET');
    await secrets.remove('ONE-SECRET');
    same(await secrets.get('ONE-SECRET'), null);
  },
};
