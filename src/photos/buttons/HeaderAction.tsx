import { ButtonAction } from '@/components/form/ButtonAction';
import { useColors } from '@/core/state/store';
import { PhotoButtons } from './PhotoButtons';
import type { Subject } from './useRowPhotos';

interface Props<Row> extends Subject {
  item: Row;
  /** Offers a note. */
  isNote?: boolean;
  handlerNote?: (item: Row) => unknown;
  isShow?: boolean;
  /** False: the photos can only be viewed. */
  isOpen?: boolean;
}

/** The photos of a displayed product, or of a category with its note. */
export function HeaderAction<Row>({ item, isNote = false, handlerNote, isShow = true, ...subject }: Props<Row>) {
  const { accent } = useColors();
  if (!isShow) return null;
  return (
    <PhotoButtons {...subject} titled="Hình ảnh ">
      {isNote && (
        <ButtonAction
          iconName="chatbubble-ellipses"
          iconSize={20}
          iconColor={accent}
          onPress={() => handlerNote?.(item)}
        />
      )}
    </PhotoButtons>
  );
}
