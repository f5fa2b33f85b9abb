import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

interface Props {
  text: string;
  maxLength?: number;
  onChange: (text: string) => void;
  onShoot: () => unknown;
}

/** The text for the next photo, and the button that takes the photo. */
export function PhotoNote({ text, maxLength, onChange, onShoot }: Props) {
  const { light, surface } = useColors();
  return (
    <View style={[styles.panel, { backgroundColor: light, borderColor: surface }]}>
      <FormGroup
        title="Nhập nội dung"
        placeholder="Nhập nội dụng ở đây"
        editable
        multiline
        useClearAndroid={false}
        maxLength={maxLength}
        value={text}
        handleChangeForm={onChange}
      />
      <Button icon="camera" title="Chụp hình" onPress={onShoot} />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { padding: space.l, gap: space.m, borderBottomWidth: 1 } });
