/*
 * Checks `faultOf` on configurations that pass through `readConfig` as JSON text, as they do in
 * use.
 */
import { faultOf, readConfig } from './listConfig';

const group = (code: string, numberIMG: number) => ({ code, nameVN: `nhóm ${code}`, numberIMG });
/**
 * DOOR needs 2 photos in total; SHELF needs one for L and one for R, but only once it has a photo.
 */
const rows = [
  { id: 1, name: 'Cửa', code: 'DOOR', isRequired: 1, numberValue: 2 },
  { id: 2, name: 'Kệ', code: 'SHELF', isRequired: 3, filterList: JSON.stringify([group('L', 1), group('R', 1)]) },
];
const config = (dataConfig: object) =>
  readConfig({ dataConfig: JSON.stringify(dataConfig), dataView: JSON.stringify(rows) });
/**
 * The word `sent` makes a photo that is already uploaded; it still counts towards a minimum, so
 * "sent X" is 2 of 3.
 */
const photos = (types: string, dataUpload = 0) =>
  types.split(' ').map((photoType) => ({ photoType, dataUpload: photoType === 'sent' ? 1 : dataUpload }));

const nothingNew = 'Bạn phải chụp hình trước khi gửi báo cáo';

// "A_DOOR B_DOOR" passes because SHELF has no photo yet. L_SHELF then makes R due, and XR_SHELF
// does not fill it, since a group's type must match exactly.
test.each([
  [{}, photos('X', 1), nothingNew],
  [{}, [], nothingNew],
  [{}, photos('X'), undefined],
  [{ isConstraint: 1, numConstrain: 3 }, photos('sent X'), 'Vui lòng chụp 3 tấm hình cho báo cáo.(2/3)'],
  [{ isConstraint: 1, numConstrain: 3 }, photos('sent sent X'), undefined],
  [{ isConstraint: 2 }, photos('A_DOOR'), 'Vui lòng chụp 2 tấm hình cho Cửa.(1/2)'],
  [{ isConstraint: 2 }, photos('A_DOOR B_DOOR'), undefined],
  [{ isConstraint: 2 }, photos('A_DOOR B_DOOR L_SHELF'), 'Kệ : Vui lòng chụp 1 tấm hình cho nhóm R'],
  [{ isConstraint: 2 }, photos('A_DOOR B_DOOR L_SHELF XR_SHELF'), 'Kệ : Vui lòng chụp 1 tấm hình cho nhóm R'],
])('with the rules %j, the photos %j are refused with: %s', (rules, taken, fault) => {
  expect(faultOf(config(rules), taken)).toBe(fault);
});

test('a configuration that is no JSON asks for no photos', () => {
  expect(readConfig({ dataConfig: 'x', dataView: '' })).toEqual({ rules: {}, rows: [] });
});
