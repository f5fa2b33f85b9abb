import { cardMessage, ownTexts, type ShareInfoRow } from './dayTexts';
import { plainText } from './plainText';
import { withOffered } from './useChoice';

test.each([
  ['<p>Một</p><p>Hai</p>', 'Một\n\nHai'],
  ['<div>Một</div>\n  <div>Hai<br/>Ba</div>', 'Một\nHai\nBa'],
  ['<ul><li>Tivi</li><li>Tủ lạnh</li></ul>', '• Tivi\n• Tủ lạnh'],
  ['<table><tr><td>A</td><td>1</td></tr><tr><td>B</td><td>2</td></tr></table>', 'A 1\nB 2'],
  ['Ng&agrave;y &#7843;nh&nbsp;&amp; gi&#225; &lt;b&gt; &amp;lt;', 'Ngày ảnh & giá <b> &lt;'],
  ['<style>p { color: red }</style><!-- x -->Chữ <b>đậm</b>', 'Chữ đậm'],
  [`${'từ '.repeat(40)}hết`, `${'từ '.repeat(40)}hết`],
  [`${'chữ '.repeat(40)}`, `${'chữ '.repeat(32).trim()}\n${'chữ '.repeat(8).trim()}`],
  [null, ''],
])('%s is converted to plain text', (html, text) => {
  expect(plainText(html)).toBe(text);
});

const card: ShareInfoRow = {
  workDate: '01/01/2027',
  shopInfo: 'Minh Anh',
  pgName: 'Hà',
  managerName: 'Bảo',
  shopCode: 'S5',
  summary: 'Bán 2',
  sellOut: JSON.stringify([{ Product: 'Tivi: 1' }, { Product: 'Loa: 1' }]),
  oos: JSON.stringify([
    { Category: 'TV', ProductCode: 'A1' },
    { Category: 'TV', ProductCode: 'A2' },
    { Category: 'AC', ProductCode: 'B1' },
  ]),
};

test('a copied card has the changes of the user, and the text of the server where a field is empty', () => {
  const lines = cardMessage(card, { ...ownTexts(card), warehouse: 'K1', products: 'Tivi: 3', summary: '' }).split('\n');
  expect(lines).toEqual([
    '01/01/2027',
    'Minh Anh',
    'Nhân viên: Hà',
    'Bảo',
    'Mã cửa hàng: S5',
    'Mã kho: K1',
    ' SellOut Update: Bán 2 ',
    'Tivi: 3',
    'Hàng thiếu: TV:',
    'A1, A2, ',
    'AC:',
    'B1, ',
  ]);
  expect(ownTexts({ ...card, sellOut: null, oos: '{}' })).toMatchObject({ products: '', missing: '' });
});

test('a card with missing values says "Chưa có" or leaves out the line', () => {
  const oos = JSON.stringify([{ Category: null, ProductCode: 'A1' }, { Category: 'TV' }]);
  const bare = { ...card, shopInfo: null, pgName: null, managerName: null, shopCode: null, summary: null, oos };
  expect(cardMessage(bare, ownTexts(bare)).split('\n')).toEqual([
    '01/01/2027',
    'Nhân viên: Chưa có',
    'Mã cửa hàng: Chưa có',
    'Mã kho: ',
    ' SellOut Update:  ',
    'Tivi: 1',
    'Loa: 1',
    'Hàng thiếu: A1, ',
    'TV:',
    '',
  ]);
});

test('a saved choice is kept, and new photos are added after it', () => {
  const photo = (PhotoID: number, isChoose?: boolean) => ({
    PhotoID,
    PhotoType: '',
    PhotoPath: `${PhotoID}`,
    isChoose,
  });
  const merged = withOffered([photo(2, true), photo(9)], [photo(1), photo(2)]);
  expect(merged.map(({ PhotoID, isChoose }) => [PhotoID, isChoose])).toEqual([
    [2, true],
    [9, undefined],
    [1, undefined],
  ]);
});
