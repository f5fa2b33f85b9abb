import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { labelOf } from '@/core/view/label';
import { font, space } from '@/Themes/tokens';

interface Props {
  /** A failed check marks the field with this name, until its `answer` changes. */
  name?: string;
  answer?: string | number | boolean | null;
  label?: string | null;
  isRequired?: boolean;
  children: ReactNode;
}

/** Adds a label to an input that has none of its own. */
export function Labelled({ name, answer, label, isRequired, children }: Props) {
  const { red } = useColors();
  const box = useRef<ViewInstance>(null);
  const fault = useFaultMark(name, box);
  const last = useRef(answer);
  const end = useEffectEvent(() => void fault.end());
  useEffect(() => {
    if (answer !== last.current) end();
    last.current = answer;
  }, [answer]);
  return (
    <View ref={box} role="group" aria-label={labelOf(label)} style={[styles.question, fault.edge]}>
      {!!label && (
        <AppText style={styles.label}>
          {label}
          {isRequired && <AppText style={{ color: red }}> *</AppText>}
        </AppText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: space.s },
  label: { fontSize: font.small, fontWeight: '700' },
});
