import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { PageHeader } from '@/components/header/PageHeader';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { today } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

/** Photos of damage in a delivery. Each is saved with the note that was entered before it was taken. */
export function DamageNote({ navigation, route }: ScreenProps<{ orderNo: string }>) {
  const [note, setNote] = useState('');
  const open = (page: 'Camera' | 'AlbumPhoto') =>
    navigation.navigate(page, {
      reportId: -3,
      photoType: route.params.orderNo,
      photoDate: today(),
      photoDesc: note,
    });
  return (
    <Page>
      <PageHeader Title="Chi tiết Hư hỏng" leftclick={navigation.goBack} />
      <View style={styles.page}>
        <AppText>Chú ý: (Nếu có ghi chú vui lòng nhập trước khi chụp hình)</AppText>
        <FormGroup label="Ghi chú" value={note} multiline editable handleChangeForm={setNote} />
        <View style={styles.buttons}>
          <Button icon="camera" title="chụp hình" onPress={() => open('Camera')} style={{ flex: 1 }} />
          <Button icon="images" title="Album" kind="quiet" onPress={() => open('AlbumPhoto')} style={{ flex: 1 }} />
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.l },
  buttons: { flexDirection: 'row', gap: space.m },
});
