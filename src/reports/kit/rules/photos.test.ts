import { firstStop } from '@/core/checks/checks';
import type { PhotoSettings } from '@/photos/report/groups';
import { enoughPhotos, firstShort, inLines, photosBySettings } from './photos';

const groups = [
  { code: 'K', nameVN: 'Kệ', numberIMG: 1 },
  { code: 'Q', nameVN: 'Quầy', numberIMG: 2 },
];
const categories = [
  { key: 'TV', name: 'Tivi' },
  { key: 'TL', name: 'Tủ lạnh' },
];
const byCategory = { isConstraint: 1, isTakeByCate: 1 };
const byTemplate = { ...byCategory, isTakeTemplate: 1, ImageByList: { TL: groups } };
const photos = (types: string) =>
  types.split(' ').map((photoType) => ({ photoType, dataUpload: photoType === 'sent' ? 1 : 0 }));

const ask = 'Vui lòng chụp';

test.each<[PhotoSettings, taken: string, text?: string, place?: object]>([
  [{ image: 3, ImageByList: groups }, ''],
  [{ isConstraint: 1, ImageByList: groups }, ''],
  [{ isConstraint: 1, image: '', ImageByList: groups }, ''],
  [{ isConstraint: '1', image: '0', ImageByList: groups }, 'K Q', `${ask} 2 tấm hình cho Quầy.(1/2)`, { group: 'Q' }],
  [{ isConstraint: 1, image: 2, ImageByList: groups }, 'sent K', `${ask} 2 tấm hình cho báo cáo.(1/2)`, {}],
  [{ ...byCategory, image: 0, ImageByList: groups }, ''],
  [{ ...byCategory, image: 2 }, 'TV', `${ask} 2 tấm hình cho báo cáo.(1/2)`, {}],
  [{ ...byCategory, image: 1, imageByCate: 1 }, 'TV', `${ask} 1 tấm hình cho Tủ lạnh. (0/1)`, { category: 'TL' }],
  [{ ...byTemplate, image: 1, imageByCate: 1 }, 'TV K_TL', `${ask} 1 tấm hình cho Tivi. (0/1)`, { category: 'TV' }],
  [byTemplate, 'K_TL Q_TL', `Tủ lạnh: ${ask} 2 tấm hình cho Quầy, `, { category: 'TL', group: 'Q' }],
  [byTemplate, 'K_TL Q_TL Q_TL'],
])('with the settings %j, the photos %j are refused with: %s', async (settings, taken, ...[text, place]) => {
  const check = enoughPhotos(() => photosBySettings(settings, categories), firstShort);
  const stop = await firstStop([check], { photos: photos(taken) });
  expect([stop?.text, stop?.at]).toEqual([text, place]);
});

test('all missing photos are listed line by line', async () => {
  const check = enoughPhotos(() => [{ groups }], inLines);
  const stop = await firstStop([check], { photos: [] });
  expect(stop?.text).toBe(`${ask} 1 tấm hình cho Kệ.\n${ask} 2 tấm hình cho Quầy.`);
});
