import { type Cases, fails, same } from '../cases';
import { files } from '.';

const [one, other] = ['T25l', 'T3RoZXI='];

export const filesCases: Cases = {
  'a file is written, replaced, copied and removed': async () => {
    const [path, copy] = ['Photo/hình 1 #50%.jpg', 'Photo/2026/copy.jpg'];
    await files.write(path, other);
    await files.write(path, one);
    await files.write(copy, other);
    await files.copy(path, copy);
    same([await files.read(path), await files.read(copy), await files.size(copy)], [one, one, 3]);
    same(await files.list('Photo'), ['hình 1 #50%.jpg']);
    await files.remove(path);
    same([await files.exists(path), await files.exists(copy)], [false, true]);
    same(await files.list('Photo/2026'), ['copy.jpg']);
  },
  'the cache is separate from the documents': async () => {
    await files.write('a.txt', one);
    await files.write('cache:a.txt', other);
    same([await files.read('a.txt'), await files.read('cache:a.txt')], [one, other]);
    same((await files.list('cache:')).includes('a.txt'), true);
  },
  'a missing file has size 0 and cannot be read or copied': async () => {
    same([await files.exists('none/a.txt'), await files.size('none/a.txt'), await files.list('none')], [false, 0, []]);
    await files.remove('none/a.txt');
    await fails(files.read('none/a.txt'));
    await fails(files.read(''));
    await fails(files.copy('none/a.txt', 'b.txt'));
    same(await files.exists('b.txt'), false);
  },
  'a path cannot lead out of the folders': async () => {
    for (const path of ['../a.txt', 'Photo/../../a.txt', 'cache:../a.txt']) await fails(files.write(path, one));
  },
  'a picture given as a data address is kept': async () => {
    await files.keep(`data:image/jpeg;base64,${other}`, 'Camera/a.jpg');
    same(await files.read('Camera/a.jpg'), other);
  },
  'a failed download leaves the old file': async () => {
    await files.write('Report/a.pdf', one);
    await fails(files.download('http://localhost:9999/a.pdf', 'Report/a.pdf'));
    same([await files.read('Report/a.pdf'), await files.list('Report')], [one, ['a.pdf']]);
  },
};
