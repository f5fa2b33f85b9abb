import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import type { ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { space } from '@/Themes/tokens';
import { takesNote } from './checklist';

interface Props {
  of: Pick<ScoreKPIGroup, 'note' | 'isLock'>;
  isOpen: boolean;
  onChange: (note: string) => void;
}

export const ScoreNote = ({ of, isOpen, onChange }: Props) => (
  <FormGroup
    title="Ghi chú"
    placeholder="Nhập ghi chú"
    value={of.note ?? ''}
    editable={isOpen && takesNote(of)}
    handleChangeForm={onChange}
    containerStyle={styles.note}
  />
);

const styles = StyleSheet.create({ note: { margin: space.s } });
