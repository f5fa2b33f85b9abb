import { type Ref, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { mailAnimation } from '@/components/animation/animations';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Shake, type Shaking } from './Shake';

interface Props {
  /** What the fields start with. */
  username: string;
  email: string;
  busy: boolean;
  /** Let the fields shake. */
  refLoginName: Ref<Shaking>;
  refEmail: Ref<Shaking>;
  UserNameChangeText: (text: string) => void;
  EmailChangeText: (text: string) => void;
  handlerCloseRequest: () => void;
  SendMail: () => void;
}

/** The form that asks for a new password by mail. */
export function ForgotPassword(props: Props) {
  const { greylight } = useColors();
  const email = useRef<TextInputInstance>(null);
  return (
    <View style={styles.form}>
      <Animation source={mailAnimation} style={styles.picture} />
      <AppText role="heading" style={styles.title}>
        Yêu cầu cấp lại mật khẩu
      </AppText>
      <Shake ref={props.refLoginName}>
        <FormGroup
          editable
          isFocusable
          title="Tên đăng nhập"
          iconName="user"
          iconColor={greylight}
          placeholder="Tài khoản"
          defaultValue={props.username}
          autoCapitalize="none"
          useClearAndroid={false}
          handleChangeForm={props.UserNameChangeText}
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => email.current?.focus()}
        />
      </Shake>
      <Shake ref={props.refEmail}>
        <FormGroup
          editable
          isFocusable
          title="Địa chỉ email"
          iconName="envelope"
          iconColor={greylight}
          placeholder="Nhập địa chỉ email của bạn"
          keyboardType="email-address"
          autoCapitalize="none"
          defaultValue={props.email}
          useClearAndroid={false}
          inputRefFull={email}
          handleChangeForm={props.EmailChangeText}
          onSubmitEditing={props.SendMail}
        />
      </Shake>
      <View style={styles.buttons}>
        <Button kind="quiet" icon="arrow-left" title="Hủy" onPress={props.handlerCloseRequest} style={styles.button} />
        <Button title="Gửi yêu cầu" busy={props.busy} onPress={props.SendMail} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  picture: { height: 150, alignSelf: 'stretch' },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: space.s, marginTop: space.s },
  button: { flex: 1 },
});
