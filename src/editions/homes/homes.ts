import type { ComponentType } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import {
  ardwenApp,
  bellunApp,
  brannocApp,
  demoApp,
  dravoApp,
  dunmaroApp,
  ferroxApp,
  glnApp,
  halbrinApp,
  jorvekApp,
  jothaApp,
  kemblyApp,
  lumoraApp,
  myrroApp,
  nolwenApp,
  officeApp,
  plxApp,
  quiraApp,
  ravenelApp,
  sorvelApp,
  tovrinApp,
  velmarApp,
  volnaApp,
  wendalApp,
  wexlaApp,
  zephApp,
} from '@/editions/config';

type Home = ComponentType<ScreenProps>;

const genericHome = (): Home => require('./generic/Home').Home;

/** The home of each edition that has one of its own. */
const homes: Record<string, () => Home> = {
  [tovrinApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
  [demoApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
  [jothaApp]: () => require('./tovrin/HomeTovrin').HomeTovrin,
  [wexlaApp]: () => require('./brq/HomeBRQ').HomeBRQ,
  [brannocApp]: () => require('./brq/HomeBRQ').HomeBRQ,
  [dunmaroApp]: () => require('./dunmaro/HomeDunmaro').HomeDunmaro,
  [lumoraApp]: () => require('./lumora/HomeLumora').HomeLumora,
  [zephApp]: () => require('./zeph/HomeZeph').HomeZeph,
  [ravenelApp]: () => require('./pager/HomeRosk').HomeRosk,
  [sorvelApp]: () => require('./pager/HomeRosk').HomeRosk,
  [plxApp]: () => require('./garvo/HomeGarvo').HomeGarvo,
  [ferroxApp]: () => require('./ferrox/HomeFerrox').HomeFerrox,
  [myrroApp]: () => require('./myrro/HomeMYR').HomeMYR,
  [officeApp]: () => require('./office/HomeOffice').HomeOffice,
  [halbrinApp]: () => require('./halbrin/HomeHBN').HomeHBN,
  [glnApp]: () => require('./gln/HomeGLN').HomeGLN,
  [velmarApp]: () => require('./velmar/HomeVelmar').HomeVelmar,
  [jorvekApp]: () => require('./jorvek/HomeJorvek').HomeJorvek,
  [kemblyApp]: () => require('./kembly/HomeKembly').HomeKembly,
  [wendalApp]: () => require('./wendal/HomeWendal').HomeWendal,
  [volnaApp]: () => require('./volna/HomeVolna').HomeVolna,
  [dravoApp]: () => require('./volna/HomeVolna').HomeVolna,
  [bellunApp]: () => require('./bellun/HomeBellun').HomeBellun,
  [nolwenApp]: () => require('./pager/HomeNolwen').HomeNolwen,
  [quiraApp]: () => require('./pager/HomeQVZ').HomeQVZ,
  [ardwenApp]: () => require('./pager/HomeUlvas').HomeUlvas,
};

export const homeOf = (edition: string): Home => (homes[edition] ?? genericHome)();
