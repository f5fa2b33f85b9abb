/*
 * Shows the groupings as chips, marks the chosen one and reports each press to the caller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { type TagView, tagViews } from './view';

interface Props {
  tagValue?: TagView;
  /** Called at every press. */
  actionResult: (tagView: TagView) => void;
}

/** Lets the user choose how the sales are grouped. */
export function FilterByTag({ tagValue = 'Dealer', actionResult }: Props) {
  // The prop only sets the first choice. Later changes of `tagValue` don't move the mark, so the
  // component keeps its own state.
  const [chosen, choose] = useState(tagValue);
  const press = (tagView: TagView) => {
    choose(tagView);
    actionResult(tagView);
  };
  return (
    <View>
      <SheetTitle>Xem theo</SheetTitle>
      <ChipBar chips={tagViews} chosen={[chosen]} onPress={({ id }) => press(id)} />
    </View>
  );
}
