import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { useColors } from '@/core/state/store';
import type { LoginState } from './useLogin';

/** Room below the field with the focus, so that the button under it stays in sight above the keyboard. */
export const belowFocus = 110;

interface Props {
  login: LoginState;
  /** Replace props of the two fields, for an edition. */
  name?: FormGroupProps;
  secret?: FormGroupProps;
}

/** The fields for the name and the password. The return key of the password signs in. */
export function LoginFields({ login, name, secret }: Props) {
  const { greylight } = useColors();
  const password = useRef<TextInputInstance>(null);
  const [isShowPass, setShowPass] = useState(false);
  return (
    <>
      <FormGroup
        editable
        isFocusable
        iconName="user"
        iconColor={greylight}
        placeholder="Tên đăng nhập"
        value={null}
        defaultValue={login.username}
        handleChangeForm={login.setUsername}
        autoComplete="username"
        autoCapitalize="none"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => password.current?.focus()}
        {...name}
      />
      <FormGroup
        editable
        isFocusable
        iconName="lock"
        iconColor={greylight}
        placeholder="Mật khẩu"
        defaultValue={login.password}
        handleChangeForm={login.setPassword}
        useClearAndroid={false}
        autoComplete="current-password"
        autoCapitalize="none"
        isSecure={!isShowPass}
        iconRight={isShowPass ? 'eye' : 'eye-slash'}
        iconColorRight={greylight}
        rightFunc={() => setShowPass(!isShowPass)}
        inputRefFull={password}
        onSubmitEditing={login.onLoginPress}
        {...secret}
      />
    </>
  );
}
