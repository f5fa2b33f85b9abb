import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';
import { type Facts, type Part, parts } from './place';
import { useFacts } from './useFacts';

/** Edits the address, the contact data and the size of a store: the one in the parameters, or the current one. */
export function ShopInfoEdit({ navigation, route }: ScreenProps<{ shopinfo?: Facts } | undefined>) {
  const { height } = useWindowDimensions();
  const current = useAppState((state) => state.shopinfo);
  const form = useFacts(route.params?.shopinfo ?? current ?? {}, () => close());
  const { store, isChanged, isKnown, isLoading, reload, edit, leave, busy } = form;
  const close = useLeaving({ navigation, hasEntries: isChanged });
  return (
    <Page>
      <HeaderCustom
        title="Thông tin cửa hàng"
        subTitle={store.shopName}
        leftFunc={() => navigation.goBack()}
        iconRight="cloud-upload-alt"
        rightFunc={isKnown && (() => void form.send())}
        busy={busy}
      />
      <LoadingView isLoading={isLoading && !isKnown} title="Đang cập nhật dữ liệu" />
      {!isLoading && !isKnown && <NoRows text="" isKnown={false} onRetry={reload} />}
      {isKnown && (
        <FaultPlace value={form.fault}>
          <FormScroll>
            <View pointerEvents={busy ? 'none' : 'auto'} style={[styles.form, { paddingBottom: height / 2 }]}>
              {(Object.keys(parts) as Part[]).map((part) => (
                <Labelled key={part} name={part} answer={store[part]} label={parts[part].title} isRequired>
                  <ChosenField
                    icon="map-marker-alt"
                    text={store[part]}
                    hint="-- Chọn --"
                    isOpen
                    onPress={() => form.choosePlace(part)}
                  />
                </Labelled>
              ))}
              <FormGroup
                title="Email"
                editable
                value={store.email ?? ''}
                keyboardType="email-address"
                handleChangeForm={(email) => edit({ email })}
                onEndEditing={(text) => leave('email', text)}
              />
              <FormGroup
                title="Số điện thoại"
                editable
                value={store.phone ?? ''}
                keyboardType="phone-pad"
                handleChangeForm={(phone) => edit({ phone })}
                onEndEditing={(text) => leave('phone', text)}
              />
              <FormGroup
                title="Diện tích (m²)"
                editable
                value={shownNumber(store.storeSize)}
                keyboardType="number-pad"
                handleChangeForm={(text) => edit({ storeSize: typedNumber(text) })}
              />
            </View>
          </FormScroll>
        </FaultPlace>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ form: { gap: space.l, padding: space.l } });
