import { useEffect, useState } from 'react';
import { FormGroup } from '@/components/form/FormGroup';
import { ToastSuccess } from '@/core/overlay/toasts';
import { LoginFields } from '@/core/screens/login/LoginFields';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { device } from '@/platform/device';
import { copyText } from '@/platform/outside';
import { font } from '@/Themes/tokens';
import { PlainLogin } from './PlainLogin';
import { toastWay } from './plainWay';

export function LoginVelmar({ onLoginCallBack }: LoginProps) {
  const login = useLogin(toastWay, onLoginCallBack);
  const fields = (
    <>
      <LoginFields login={login} />
      <DeviceCode />
    </>
  );
  return <PlainLogin login={login} fields={fields} />;
}

/** The code by which the server knows the phone. It has to be registered before anybody can work with the phone. */
function DeviceCode() {
  const { greylight } = useColors();
  const [code, setCode] = useState('');
  useEffect(() => void device.uniqueId().then(setCode), []);
  const copy = () => copyText(code).then(() => ToastSuccess('Đã sao chép (copy)'));
  return (
    <FormGroup
      label="Mã thiết bị"
      value={code}
      multiline
      numberOfLines={2}
      iconName="mobile-alt"
      iconColor={greylight}
      inputStyle={{ fontSize: font.tiny }}
      iconRight="copy"
      iconColorRight={greylight}
      rightFunc={copy}
    />
  );
}
