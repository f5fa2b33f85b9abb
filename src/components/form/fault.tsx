// When a check refuses something, the user is taken to it: the form shows the right page, lists scroll to the row, and
// the field gets the focus and a red edge until it changes.
import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance, type ViewInstance } from 'react-native';
import type { Place } from '@/core/checks/checks';
import { useColors } from '@/core/state/store';
import { radius, space } from '@/Themes/tokens';

interface Fault {
  at: Place;
  /** The user has not been taken there yet. */
  isNew: { current: boolean };
  end: () => void;
}

/** Passes the fault from `useFault` to the fields of a form. */
export const FaultPlace = createContext<Fault | undefined>(undefined);

/**
 * Returns the fault of a form, or else that of the form around it, and a function that takes the user to another place.
 */
export function useFault() {
  const around = use(FaultPlace);
  const [fault = around, setFault] = useState<Fault>();
  const show = (at: Place) => setFault({ at, isNew: { current: true }, end: () => setFault(undefined) });
  return [fault, show] as const;
}

/** Calls `lead` for each new fault, for example to open the tab that it is on. */
export function useOnFault(fault: Fault | undefined, lead: (fault: Fault) => void) {
  const show = useEffectEvent(lead);
  useEffect(() => {
    if (fault) show(fault);
  }, [fault]);
}

/** Whether a fault is in a row. `id` is the column that identifies rows. */
export const isAbout = <Row extends object>({ at }: Fault, row: Row, id: keyof Row) =>
  !!at.row && (at.row as Row)[id] === row[id];

interface RowProps<Row> {
  row: Row;
  id: keyof Row;
  children: ReactNode;
}

/** Goes around the fields of a row, so that a fault marks only this row: the fields of all rows have the same names. */
export function FaultRow<Row extends object>({ row, id, children }: RowProps<Row>) {
  const fault = use(FaultPlace);
  const isHere = !!fault && isAbout(fault, row, id);
  return (
    <FaultPlace value={isHere ? { ...fault, at: { ...fault.at, row: undefined } } : undefined}>{children}</FaultPlace>
  );
}

/** Scrolls a field into view. The scroll view or list around the field provides it. */
export const Reveal = createContext<(view: ViewInstance | TextInputInstance | null) => void>(() => {});

/**
 * Marks a field (by its column) or photos (by the code of their group) when a check has refused them. Returns the style
 * of the red edge, and `end`, which has to be called when the user changes something.
 */
export function useFaultMark(
  name: string | undefined,
  view: RefObject<ViewInstance | TextInputInstance | null>,
  input?: RefObject<TextInputInstance | null>,
) {
  const fault = use(FaultPlace);
  const reveal = use(Reveal);
  const { danger } = useColors();
  const isHere = !!fault && !!name && !fault.at.row && (fault.at.field ?? fault.at.group) === name;
  useEffect(() => {
    // A row that scrolls back into view must not take the focus again.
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
