import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useFaultMark } from '@/components/form/fault';

interface Props {
  name: string;
  children: ReactNode;
}

/** A part of the form to which a refusal leads. */
export function Marked({ name, children }: Props) {
  const box = useRef<View>(null);
  const { edge } = useFaultMark(name, box);
  return (
    <View ref={box} style={edge}>
      {children}
    </View>
  );
}
