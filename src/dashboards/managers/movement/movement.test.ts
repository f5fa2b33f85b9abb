import { cellsOf } from './movement';

test.each([
  ['a counted, sold-out product', { fistStock: 3, sellOutByMonth: 3, sellInByMonth: 0, lastStock: 0 }, [3, 3, 0, 0]],
  ['nobody has counted', { fistStock: null, lastStock: 0 }, ['-', '-', '-', '-']],
  ['nobody has counted, and 0 is a text', { fistStock: null, lastStock: '0' }, ['-', '-', '-', '-']],
  ['counted at the end only', { fistStock: null, sellOutByMonth: 0, lastStock: 4 }, ['-', 0, '-', 4]],
])('%s', (_, row, cells) => expect(cellsOf({ productName: 'Tivi', ...row })).toEqual(['Tivi', ...cells]));
