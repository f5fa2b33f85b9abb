import { chooseOption } from '@/components/pick/OptionSheet';
import { pickOne } from '@/components/pick/PickSheet';
import type { PhotoInfo } from '@/core/state/types';
import { everyType, type TrainingPhotoType } from '@/storage/library/storeTraining';

const title = 'Tìm kiếm hình ảnh';
/** A longer list can be searched. */
const few = 5;

/** Asks which type to show. Returns its name, or no name if the sheet is closed. */
export async function chooseType(types: TrainingPhotoType[], chosen: string): Promise<string | null | undefined> {
  if (types.length <= few) {
    const options = types.map(({ name }, index) => ({ id: name ?? '', name: `${index + 1}. ${name ?? ''}` }));
    return chooseOption({ title, options, chosen: [chosen] });
  }
  const type = await pickOne({
    title,
    rows: types,
    id: 'name',
    name: 'name',
    numbering: '. ',
    searchFor: 'Tìm kiếm...',
    chosen: [chosen],
  });
  return type?.name;
}

/** The types with the name, or all types, each with its photos. */
export const groupsOf = (types: readonly TrainingPhotoType[], name: string, photos: readonly PhotoInfo[]) =>
  types
    .filter((type) => Number(type.id) > 0 && (name === everyType || type.name === name))
    .map(({ code, name }) => ({
      group: { code: code ?? '', nameVN: name ?? '' },
      photoType: code ?? '',
      photos: photos.filter(({ photoType }) => photoType === code),
    }));
