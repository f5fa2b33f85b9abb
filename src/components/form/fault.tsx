// A refusal leads to the place that it is about: the form shows it, lists go to its row, and the field there gets a red
// edge and the cursor until it changes.
import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, type View } from 'react-native';
import type { Place } from '@/core/checks/checks';
import { useColors } from '@/core/state/store';
import { radius, space } from '@/Themes/tokens';

interface Fault {
  at: Place;
  /** Nobody has led the user there yet. */
  isNew: { current: boolean };
  end: () => void;
}

/** Stands around a form, with the fault that `useFault` holds. */
export const FaultPlace = createContext<Fault | undefined>(undefined);

/** The fault of a form, or of the one around it, and how to lead the user to another. */
export function useFault() {
  const around = use(FaultPlace);
  const [fault = around, setFault] = useState<Fault>();
  const show = (at: Place) => setFault({ at, isNew: { current: true }, end: () => setFault(undefined) });
  return [fault, show] as const;
}

/** Brings into view what a new refusal is about, such as its tab. */
export function useOnFault(fault: Fault | undefined, lead: (fault: Fault) => void) {
  const show = useEffectEvent(lead);
  useEffect(() => {
    if (fault) show(fault);
  }, [fault]);
}

/** Whether a refusal is about a row; `id` is the column that tells it from all others. */
export const isAbout = <Row extends object>({ at }: Fault, row: Row, id: keyof Row) =>
  !!at.row && (at.row as Row)[id] === row[id];

interface RowProps<Row> {
  row: Row;
  id: keyof Row;
  children: ReactNode;
}

/** Stands around the fields of a row: those of the other rows have the same names. */
export function FaultRow<Row extends object>({ row, id, children }: RowProps<Row>) {
  const fault = use(FaultPlace);
  const isHere = !!fault && isAbout(fault, row, id);
  return (
    <FaultPlace value={isHere ? { ...fault, at: { ...fault.at, row: undefined } } : undefined}>{children}</FaultPlace>
  );
}

/** Scrolls what holds a field, which a list does by itself. */
export const Reveal = createContext<(view: View | TextInput | null) => void>(() => {});

/** For a field by its column, or photos by the code of their group: the red edge, and what to call when it changes. */
export function useFaultMark(
  name: string | undefined,
  view: RefObject<View | TextInput | null>,
  input?: RefObject<TextInput | null>,
) {
  const fault = use(FaultPlace);
  const reveal = use(Reveal);
  const { danger } = useColors();
  const isHere = !!fault && !!name && !fault.at.row && (fault.at.field ?? fault.at.group) === name;
  useEffect(() => {
    // A row that comes back into view does not take the cursor again.
    if (!isHere || !fault.isNew.current) return;
    fault.isNew.current = false;
    reveal(view.current);
    if (input) input.current?.focus();
    else Keyboard.dismiss();
  }, [isHere, fault, reveal, view, input]);
  return {
    edge: isHere && [styles.edge, !input && styles.around, { outlineColor: danger, borderColor: danger }],
    end: () => isHere && fault.end(),
  };
}

const styles = StyleSheet.create({
  edge: { outlineStyle: 'solid', outlineWidth: 2 },
  around: { outlineOffset: space.xs, borderRadius: radius.s },
});
