import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { space } from '@/Themes/tokens';
import type { StoreFormField } from './fields';
import { RenderItemView } from './RenderItemView';
import type { useStoreForm } from './useStoreForm';

interface Props {
  title: string;
  form: Omit<ReturnType<typeof useStoreForm>, 'send'> & {
    fields: readonly StoreFormField[] | undefined;
    isLoading: boolean;
    reload: () => unknown;
    send: () => unknown;
  };
  onBack: () => void;
  /** Shown before the server's fields. */
  children?: ReactNode;
}

/** The form of a store, with the fields that the server defines. */
export function StoreForm({ title, form, onBack, children }: Props) {
  const { store, mode, fields, isLoading, busy, handlers } = form;
  const { height } = useWindowDimensions();
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={onBack}
        iconRight="cloud-upload-alt"
        rightFunc={!!fields && form.send}
        busy={busy}
      />
      <FaultPlace value={form.fault}>
        <FormScroll>
          <View pointerEvents={busy ? 'none' : 'auto'} style={[styles.form, { paddingBottom: height / 2 }]}>
            <FormGroup title="Mã cửa hàng" value={store.shopCode} />
            {children}
            <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
            {!isLoading && !fields && <NoRows text="" isKnown={false} onRetry={form.reload} />}
            {fields?.map((item) => (
              <RenderItemView
                key={`${item.ref_Name} ${item.ref_Code}`}
                storeItem={store}
                item={item}
                mode={mode}
                {...handlers}
              />
            ))}
          </View>
        </FormScroll>
      </FaultPlace>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { gap: space.l, padding: space.l } });
