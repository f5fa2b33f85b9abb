import { useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Labelled } from '@/inputs/Labelled';
import { font } from '@/Themes/tokens';
import { ScanCode } from './ScanCode';

interface Props<Key> extends Pick<FormGroupProps, 'keyboardType' | 'editable'> {
  titleName?: string | null;
  isRequire?: boolean;
  /** Passed to the callbacks. It is also the name by which a refusal leads to this field. */
  typeFilter?: Key;
  itemValue?: string | number | null;
  /** A hint that is shown above the field, not in it. */
  placeholder?: string | null;
  onChangeText?: (text: string, typeFilter: Key) => void;
  /** False: only the label. */
  isViewInput?: boolean;
  /** Limits the text to the length of a phone number. */
  mobileLength?: boolean;
  /** Adds a button that scans a code, with the icon for goods or the one for receipts. */
  isScanIMEI?: boolean;
  isScanBarCode?: boolean;
  /** Gets a scanned code, which the field does not enter by itself. */
  onReadScanCode?: (code: string, typeFilter: Key) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainer?: StyleProp<ViewStyle>;
}

/** Closes the camera that was opened last. A phone shows the picture of only one. */
let closeLast: (() => void) | undefined;

/** A field for a text that may be printed on the goods or the receipt. It can be typed or scanned. */
export function ItemInput<Key = undefined>(props: Props<Key>) {
  const { titleName, isRequire, placeholder, isViewInput = true, isScanIMEI, isScanBarCode } = props;
  const { editable = true, keyboardType = 'default', mobileLength, containerStyle, inputContainer } = props;
  const { greylight } = useColors();
  const [isScanning, setScanning] = useState(false);
  const wasRead = useRef(false);
  const key = props.typeFilter as Key;
  const canScan = editable && (isScanIMEI || isScanBarCode);

  const turn = () => {
    // On a phone, it would cover the camera.
    Keyboard.dismiss();
    wasRead.current = false;
    if (!isScanning) {
      closeLast?.();
      closeLast = () => setScanning(false);
    }
    setScanning(!isScanning);
  };
  // The camera reports a code again and again as long as it is in view.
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
