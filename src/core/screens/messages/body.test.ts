import { addressIn, blocksOf } from './body';

const shown = (body: string) =>
  blocksOf(body).map((block) =>
    'picture' in block
      ? block
      : block.pieces.map((piece) => ('link' in piece ? `[${piece.link}]` : piece.text)).join(''),
  );

test.each([
  ['a text in lines', 'Một\nhai', ['Một\nhai ']],
  ['a link among words', 'Xem https://a.vn/x nhé', ['Xem [https://a.vn/x] nhé ']],
  ['a picture between texts', 'Xem https://a.vn/1.png nhé', ['Xem ', { picture: 'https://a.vn/1.png' }, 'nhé ']],
  ['words joined by a line break', 'Xem\nhttps://a.vn/x', ['[https://a.vn/x] ']],
  ['a picture after a line break', 'Xem:\r\nhttps://a.vn/1.jpg', [{ picture: 'https://a.vn/1.jpg' }]],
])('the body shows %s', (_, body, blocks) => expect(shown(body)).toEqual(blocks));

test('a route is kept whole, without its line break', () => expect(addressIn('Shop\nList')).toBe('ShopList'));
