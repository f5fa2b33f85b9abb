import type { ComponentType } from 'react';
import type { LoginProps } from '@/core/screens/login/useLogin';
import {
  ardwenApp,
  bellunApp,
  brannocApp,
  demoApp,
  dravoApp,
  dunmaroApp,
  ferroxApp,
  halbrinApp,
  jorvekApp,
  jothaApp,
  kemblyApp,
  myrroApp,
  nolwenApp,
  officeApp,
  plxApp,
  tovrinApp,
  velmarApp,
  volnaApp,
  wendalApp,
  wexlaApp,
} from '@/editions/config';

type Login = ComponentType<LoginProps>;

const genericLogin = (): Login => require('@/core/screens/login/Login').Login;

/** The sign-in screen of each edition that has one of its own. */
const logins: Record<string, () => Login> = {
  [tovrinApp]: () => require('./finger/LoginTovrin').LoginTovrin,
  [demoApp]: () => require('./finger/LoginTovrin').LoginTovrin,
  [jothaApp]: () => require('./finger/LoginTovrin').LoginTovrin,
  [dunmaroApp]: () => require('./finger/LoginDunmaro').LoginDunmaro,
  [ferroxApp]: () => require('./finger/LoginFerrox').LoginFerrox,
  [plxApp]: () => require('./finger/LoginGarvo').LoginGarvo,
  [wexlaApp]: () => require('./plain/LoginBRW').LoginBRW,
  [brannocApp]: () => require('./plain/LoginBRW').LoginBRW,
  [nolwenApp]: () => require('./plain/LoginNolwen').LoginNolwen,
  [velmarApp]: () => require('./plain/LoginVelmar').LoginVelmar,
  [kemblyApp]: () => require('./plain/LoginKembly').LoginKembly,
  [myrroApp]: () => require('./plain/LoginMYR').LoginMYR,
  [halbrinApp]: () => require('./plain/LoginHBN').LoginHBN,
  [jorvekApp]: () => require('./plain/LoginJorvek').LoginJorvek,
  [wendalApp]: () => require('./plain/LoginWendal').LoginWendal,
  [volnaApp]: () => require('./plain/LoginVolna').LoginVolna,
  [dravoApp]: () => require('./plain/LoginVolna').LoginVolna,
  [bellunApp]: () => require('./plain/LoginBellun').LoginBellun,
  [ardwenApp]: () => require('./LoginUlvas').LoginUlvas,
  [officeApp]: () => require('./office/LoginOffice').LoginOffice,
};

export const loginOf = (edition: string): Login => (logins[edition] ?? genericLogin)();
