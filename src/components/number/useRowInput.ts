import { useFlashListContext } from '@shopify/flash-list';
import { use, useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { selectsText } from '@/components/form/selectsText';
import { RowIndex } from '@/components/list/rowIndex';

interface RowField {
  index: number;
  input: TextInputInstance | null;
}

/** The rendered fields of each list. Fields outside a list share one set. */
const lists = new WeakMap<object, Set<RowField>>();
const noList = {};

/** Leaves the field that had the focus last, if it still has it. */
let leaveLast: (() => unknown) | undefined;

/**
 * Leaves the number field that has the focus, so that it is checked now. When the user presses a button on a phone, the
 * field keeps the focus, and after `Keyboard.dismiss` it is only left a moment later. Returns whether the field refused
 * and cleared what was typed.
 */
export function leaveNumber(): boolean {
  const isRefused = leaveLast?.() === true;
  Keyboard.dismiss();
  return isRefused;
}

/**
 * Connects a field with the others of its list, so that the submit key moves to the next row. When the list reuses a
 * row for another one, the field loses the focus first, so that nothing is typed into the wrong row. After a filter,
 * that row may have the same index, and only the label tells.
 */
export function useRowInput(index?: number, totalRow?: number, onLeave?: () => unknown, label?: string) {
  const list = useFlashListContext() ?? noList;
  const row = use(RowIndex);
  const input = useRef<TextInputInstance>(null);
  const focused = useRef(false);
  const [hasFocus, setHasFocus] = useState(false);
  const leave = useRef(onLeave);

  useEffect(() => {
    if (index === undefined) return;
    const fields = lists.get(list) ?? new Set<RowField>();
    const own = { index, input: input.current };
    lists.set(list, fields.add(own));
    return () => {
      fields.delete(own);
    };
  }, [list, index]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the clean-up has to run when the row changes
  useEffect(
    () => () => {
      if (!focused.current) return;
      focused.current = false;
      input.current?.blur();
      leave.current?.();
    },
    [index, row, label],
  );
  // Set after the clean-up above, which still needs the callback of the previous row.
  useEffect(() => {
    leave.current = onLeave;
  });

  return {
    ref: input,
    selectTextOnFocus: selectsText(hasFocus),
    onFocus: () => {
      focused.current = true;
      setHasFocus(true);
      leaveLast = () => {
        if (!focused.current) return;
        focused.current = false;
        return leave.current?.();
      };
    },
    onBlur: () => {
      setHasFocus(false);
      if (!focused.current) return;
      focused.current = false;
      onLeave?.();
    },
    onSubmitEditing: () => {
      if (index === undefined || index + 1 === totalRow) return Keyboard.dismiss();
      const next = [...(lists.get(list) ?? [])].findLast((field) => field.index === index + 1);
      if (next?.input) next.input.focus();
      else Keyboard.dismiss();
    },
  };
}
