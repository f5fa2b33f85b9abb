import { useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Button } from '@/components/view/Button';
import type { LoginState } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { radius } from '@/Themes/tokens';
import { Ground } from '../parts/Ground';
import { FieldInput } from './FieldInput';

export function ForgotPasswordView({ reset }: { reset: NonNullable<LoginState['reset']> }) {
  const { primary } = useColors();
  const email = useRef<TextInputInstance>(null);
  const goBack = () => {
    reset.EmailChangeText('');
    reset.handlerCloseRequest();
  };
  return (
    <>
      <HeaderCustom title="Quên mật khẩu" iconLeft="arrow-left" leftFunc={goBack} />
      <Ground color={primary}>
        <FieldInput
          title="Tên đăng nhập"
          defaultValue={reset.username}
          returnKeyType="next"
          blurOnSubmit={false}
          onSubmitEditing={() => email.current?.focus()}
          onChangeText={reset.UserNameChangeText}
        />
        <FieldInput
          title="Email"
          defaultValue={reset.email}
          keyboardType="email-address"
          inputRef={email}
          onSubmitEditing={reset.SendMail}
          onChangeText={reset.EmailChangeText}
        />
        <Button title="Gửi yêu cầu" busy={reset.busy} onPress={reset.SendMail} style={styles.button} />
      </Ground>
    </>
  );
}

const styles = StyleSheet.create({ button: { borderColor: '#fff', borderRadius: radius.round } });
