import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotosInput } from '@/inputs/PhotosInput';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { space } from '@/Themes/tokens';
import { photosIn } from '../rules';
import { ProfileForm, useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';
import { ShownText } from './ShownText';

/** Numbers the photos, because photos of several days or phones may have the same ids. */
const shown = (value: unknown) => photosIn(value).map((photo, index) => ({ ...photo, id: index }));

/** Lets the user add and remove photos of a field. */
export function PictureChoose({ field }: FieldProps) {
  const form = use(ProfileForm);
  const { Ref_Code: key } = field;
  const photos = shown(form?.record[key]);
  return (
    <PhotosInput
      question={{
        value: photos,
        sources: ['camera', 'library'],
        add: async (source) => form?.addPhoto(key, source),
        remove: (photo) => form?.removePhoto(key, photo),
      }}
      isOpen={!!form?.isOpen}
    />
  );
}

export function Pictures({ field }: FieldProps) {
  const { value } = useProfileField(field.Ref_Code);
  const photos = shown(value);
  if (!photos.length) return <ShownText text="" />;
  return (
    <View style={styles.strip}>
      <PhotoStrip photos={photos} columns={3} />
    </View>
  );
}

/** `PhotoStrip` has page margins of its own. Inside a card, its photos scroll from edge to edge. */
const styles = StyleSheet.create({ strip: { marginHorizontal: -space.l } });
