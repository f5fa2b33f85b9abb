import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';

interface Props<Shown> {
  /** The pressed item; undefined closes the window. */
  of: Shown | undefined;
  /** The title of a header. Without it, there is only a close button. */
  title?: (shown: Shown) => string;
  onClose: () => void;
  children: (shown: Shown) => ReactNode;
}

/** Shows the details of a figure in a full-screen window. */
export function DetailsWindow<Shown>({ of, title, onClose, children }: Props<Shown>) {
  const { top } = useSafeAreaInsets();
  // Keep the last content while the window closes.
  const [shown, setShown] = useState(of);
  if (of !== undefined && of !== shown) setShown(of);
  return (
    <AppModal visible={of !== undefined} onClose={onClose}>
      {shown !== undefined && (
        <>
          {title ? (
            <HeaderCustom title={title(shown)} iconLeft="times" leftFunc={onClose} />
          ) : (
            <View style={[styles.close, { paddingTop: top }]}>
              <Button kind="plain" title="Đóng" onPress={onClose} />
            </View>
          )}
          {children(shown)}
        </>
      )}
    </AppModal>
  );
}

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end' } });
