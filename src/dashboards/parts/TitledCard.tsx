import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import { space } from '@/Themes/tokens';
import { CardHead } from './CardHead';

interface Props extends ComponentProps<typeof CardHead> {
  /** Makes the whole card a button. */
  onPress?: () => void;
  children?: ReactNode;
}

/** Figures under their title. */
export const TitledCard = ({ onPress, children, ...head }: Props) => (
  <Card onPress={onPress} style={styles.card}>
    <CardHead {...head} />
    {children}
  </Card>
);

const styles = StyleSheet.create({ card: { marginHorizontal: space.l, marginTop: space.l } });
