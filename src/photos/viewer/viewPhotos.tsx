import { MultipleShowImage, type ViewerProps } from './MultipleShowImage';
import { showOnTop } from './showOnTop';
import type { ViewerPhoto } from './stamped';

type Options<Photo extends ViewerPhoto> = Omit<ViewerProps<Photo>, 'listItem' | 'indexItem' | 'closeShowImage'>;

/** Opens the viewer above everything, until the user closes it. */
export const viewPhotos = <Photo extends ViewerPhoto>(
  listItem: readonly Photo[],
  indexItem = 0,
  options?: Options<Photo>,
) =>
  showOnTop((close) => (
    <MultipleShowImage listItem={listItem} indexItem={indexItem} closeShowImage={close} {...options} />
  ));
