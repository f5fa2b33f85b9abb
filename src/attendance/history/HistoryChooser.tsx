import { useState } from 'react';
import { ModalItem } from '@/components/choice/ModalItem';
import { finder } from '@/core/format/text';
import { type Choice, choicesOf, type Mode, modes } from './groups';
import type { History } from './history';

interface Props {
  visible: boolean;
  data: History;
  mode: Mode;
  choice: Choice | undefined;
  /** Gets undefined when the choice is cleared. */
  onChoose: (choice: Choice | undefined) => void;
  onClose: () => void;
}

/** Narrows the history to one store or employee. */
export function HistoryChooser({ visible, data, mode, choice, onChoose, onClose }: Props) {
  const [search, setSearch] = useState('');
  const found = finder(search);
  const entries = choicesOf(data, mode).filter(({ searched }) => found(searched));
  const close = () => {
    setSearch('');
    onClose();
  };
  const choose = (chosen?: Choice) => {
    onChoose(chosen);
    close();
  };
  return (
    <ModalItem
      dataModal={{
        visible,
        titleModal: modes[mode].choice,
        dataSelect: entries.map((entry) => ({ ...entry, isSelect: entry.key === choice?.key ? 1 : 0 })),
      }}
      actionSearch={setSearch}
      actionChooseItem={choose}
      actionClearItem={() => choose()}
      actionCloseModal={close}
    />
  );
}
