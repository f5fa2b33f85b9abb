import { useFlashListContext } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';

interface RowField {
  index: number;
  input: TextInput | null;
}

/** The fields on screen by their list; fields outside a list share one. */
const lists = new WeakMap<object, Set<RowField>>();
const noList = {};

/**
 * Joins a field to the others of its list: the submit key goes on to the next row's. A recycled row that turns into
 * another one gives up the focus first, so that nothing typed lands in the wrong row.
 */
export function useRowInput(index?: number, totalRow?: number, onLeave?: () => void) {
  const list = useFlashListContext() ?? noList;
  const input = useRef<TextInput>(null);
  const focused = useRef(false);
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the row is the event
  useEffect(
    () => () => {
      if (!focused.current) return;
      focused.current = false;
      input.current?.blur();
      leave.current?.();
    },
    [index],
  );
  // After the clean-up above, which still has to reach the row that was.
  useEffect(() => {
    leave.current = onLeave;
  });

  return {
    ref: input,
    onFocus: () => {
      focused.current = true;
    },
    onBlur: () => {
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
