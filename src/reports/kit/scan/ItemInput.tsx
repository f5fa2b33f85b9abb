import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Labelled } from '@/inputs/Labelled';
import { font } from '@/Themes/tokens';
import { ScanCode } from './ScanCode';

interface Props<Key> extends Pick<FormGroupProps, 'keyboardType' | 'editable'> {
  titleName?: string | null;
  isRequire?: boolean;
  /** Handed back with each text and each code; a refusal of it leads here. */
  typeFilter?: Key;
  itemValue?: string | number | null;
  /** Stands above the field, which has none of its own. */
  placeholder?: string | null;
  onChangeText?: (text: string, typeFilter: Key) => void;
  /** False: only the label. */
  isViewInput?: boolean;
  /** As long as a phone number. */
  mobileLength?: boolean;
  /** A button for the codes on goods, or for those of receipts. */
  isScanIMEI?: boolean;
  isScanBarCode?: boolean;
  /** The field leaves it to its owner what becomes of a code. */
  onReadScanCode?: (code: string, typeFilter: Key) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<ViewStyle>;
}

/** A text that may be printed on the goods or the receipt: it is typed, or read by the camera. */
export function ItemInput<Key = undefined>(props: Props<Key>) {
  const { titleName, isRequire, placeholder, isViewInput = true, isScanIMEI, isScanBarCode } = props;
  const { editable = true, keyboardType = 'default', mobileLength, containerStyle, inputContainer } = props;
  const { greylight } = useColors();
  const [isScanning, setScanning] = useState(false);
  const wasRead = useRef(false);
  const key = props.typeFilter as Key;
  const canScan = editable && (isScanIMEI || isScanBarCode);

  const turn = () => {
    wasRead.current = false;
    setScanning(!isScanning);
  };
  // The camera tells a code as long as it is in view.
  const read = (code: string) => {
    if (wasRead.current) return;
    wasRead.current = true;
    props.onReadScanCode?.(code, key);
    setScanning(false);
  };
  const change = (text: string) => props.onChangeText?.(text, key);
  return (
    <View style={containerStyle}>
      <Labelled label={titleName} isRequired={isRequire}>
        {!!placeholder && <AppText style={[styles.hint, { color: greylight }]}>{placeholder}</AppText>}
        {isViewInput && (
          <FormGroup
            label={titleName}
            name={key === undefined ? undefined : String(key)}
            multiline
            numberOfLines={1}
            useClearAndroid={false}
            value={props.itemValue ?? ''}
            editable={editable}
            keyboardType={keyboardType}
            maxLength={mobileLength ? 10 : 10_000}
            handleChangeForm={change}
            iconRight={canScan ? (isScanIMEI ? 'barcode' : 'qrcode') : undefined}
            rightFunc={turn}
            containerStyle={inputContainer}
          />
        )}
        {isScanning && canScan && <ScanCode onReadCode={read} />}
      </Labelled>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: font.small, fontStyle: 'italic' },
});
