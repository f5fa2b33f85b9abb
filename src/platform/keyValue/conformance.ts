import { type Cases, same } from '../cases';
import { keyValue } from '.';

export const keyValueCases: Cases = {
  'a text is kept, replaced and removed': async () => {
    same(await keyValue.get('none'), null);
    await keyValue.set('one', '');
    same(await keyValue.get('one'), '');
    await keyValue.set('one', 'Tủ lạnh 😀');
    same(await keyValue.get('one'), 'Tủ lạnh 😀');
    await keyValue.remove('one');
    same(await keyValue.get('one'), null);
  },
  'clearing leaves nothing': async () => {
    await Promise.all([keyValue.set('one', '1'), keyValue.set('two', '2')]);
    const names = await keyValue.keys();
    same([names.includes('one'), names.includes('two')], [true, true]);
    await keyValue.clear();
    same([await keyValue.get('one'), await keyValue.get('two'), await keyValue.keys()], [null, null, []]);
  },
};
