import type { DocumentItem } from '@/storage/library/documents';
import { addressesOf, sectionsOf } from './videos';

const video = (DocumentName: string, GroupName: string, CreatedDate: string, SortDate: number): DocumentItem => ({
  DocumentName,
  GroupName,
  CreatedDate,
  SortDate,
});
const videos = [
  video('Kệ tivi', 'Trưng bày', 'T2', 1),
  video('Chào khách', 'Bán hàng', 'T3', 2),
  video('Thẻ giá', 'Trưng bày', 'T4', 4),
  video('Tủ lạnh', 'bán hàng', 'T3', 3),
];

test.each([
  ['GroupName', '', ['Trưng bày: Thẻ giá, Kệ tivi', 'bán hàng: Tủ lạnh', 'Bán hàng: Chào khách']],
  ['CreatedDate', '', ['T4: Thẻ giá', 'T3: Tủ lạnh, Chào khách', 'T2: Kệ tivi']],
  ['GroupName', 'THẺ', ['Trưng bày: Thẻ giá', 'bán hàng: ', 'Bán hàng: ']],
  ['GroupName', 'the', ['Trưng bày: ', 'bán hàng: ', 'Bán hàng: ']],
] as const)('by %s with the search "%s"', (key, search, sections) => {
  const shown = sectionsOf(videos, key, search).map(
    ({ title, videos: own }) => `${title}: ${own.map(({ DocumentName }) => DocumentName).join(', ')}`,
  );
  expect(shown).toEqual(sections);
});

const FilePath = JSON.stringify([{ Url: 'a/b.mp4', Thumbnail: 'a/b.png' }, { Url: 'c.mp4' }]);

test.each([
  [{ FilePath }, 'http://localhost:4600/a/b.mp4', 'http://localhost:4600/a/b.png'],
  [{ FilePath, HostName: 'https://v.example/' }, 'https://v.example/a/b.mp4', 'https://v.example/a/b.png'],
  [{ FilePath: '{' }, undefined, undefined],
])('%j is loaded from %s', (item, address, picture) => {
  expect(addressesOf({ DocumentName: '', ...item })).toEqual({ video: address, picture });
});
