import type { ComponentType } from 'react';
import {
  bellunApp,
  dravoApp,
  ferroxApp,
  glnApp,
  halbrinApp,
  myrroApp,
  ofEdition,
  officeApp,
  pemrickApp,
  velmarApp,
  volnaApp,
  zephApp,
} from '@/editions/config';
import type { ByEdition } from '@/editions/config/editions';
import { LoadingDefault, type LoadingProps } from './LoadingDefault';
import {
  LoadingViewBellun,
  LoadingViewFerrox,
  LoadingViewGLN,
  LoadingViewHBN,
  LoadingViewMYR,
  LoadingViewOffice,
  LoadingViewVelmar,
  LoadingViewVolna,
  LoadingViewZeph,
} from './looks';

const looks: ByEdition<ComponentType<LoadingProps>> = {
  [dravoApp]: LoadingViewVolna,
  [zephApp]: LoadingViewZeph,
  [pemrickApp]: LoadingViewZeph,
  [glnApp]: LoadingViewGLN,
  [ferroxApp]: LoadingViewFerrox,
  [velmarApp]: LoadingViewVelmar,
  [bellunApp]: LoadingViewBellun,
  [halbrinApp]: LoadingViewHBN,
  [myrroApp]: LoadingViewMYR,
  [officeApp]: LoadingViewOffice,
  [volnaApp]: LoadingViewVolna,
};

const Look = ofEdition(looks, LoadingDefault);

/** The loading view of the build's edition. Screens can always render it: it is empty unless `isLoading` is true. */
export const LoadingView = (props: LoadingProps) => <Look {...props} />;
