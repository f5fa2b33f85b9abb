// The sizes and styles that earlier screens share.
import { StyleSheet } from 'react-native';
import { DEFAULT_COLOR } from '@/editions/config';
import { device } from '@/platform/device';
import { lightMode as colors } from './palettes';
import { deviceHeight, deviceWidth, fontWeightBold } from './sizes';
import { font, radius, space, touch } from './tokens';

const ios = device.os === 'ios';

const row = { flexDirection: 'row', alignItems: 'center' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const fill = { flex: 1, backgroundColor: colors.white } as const;
const text = { color: colors.dark, fontSize: font.body } as const;
const bold = { ...text, fontWeight: fontWeightBold } as const;
const note = { ...text, color: colors.greylight, fontSize: font.small } as const;
const input = {
  ...text,
  minHeight: touch,
  paddingHorizontal: space.s,
  borderWidth: 1,
  borderColor: colors.grayLight,
  borderRadius: radius.s,
} as const;
const card = { padding: space.m, borderRadius: radius.s, backgroundColor: colors.surface } as const;
const wideButton = { ...centred, width: '90%', minHeight: touch, alignSelf: 'center', borderRadius: 8 } as const;
const header = { ...row, height: 55, justifyContent: 'space-between' } as const;
const circle = (size: number) => ({ ...centred, width: size, height: size, borderRadius: size / 2 });

/** Styles that older screens share; they stay light in the dark mode. */
export const styles = StyleSheet.create({
  // Pages and their parts
  fullscreen: { ...StyleSheet.absoluteFill },
  container: { flex: 1 },
  content: fill,
  pagecontent: { ...fill, padding: space.m },
  overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.2)' },
  containerViewAnimate: { backgroundColor: colors.white, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  footer: { padding: space.m, backgroundColor: colors.white },
  bubble: { ...card, borderRadius: radius.l },
  line: { height: 1, backgroundColor: colors.grayLight },
  lineSolid: { width: '100%', height: 0.6, backgroundColor: colors.dark },

  // Headers
  headerAndroid: { ...header, backgroundColor: colors.transparent },
  headerIos: { ...header, backgroundColor: DEFAULT_COLOR },
  headerContainer: { ...centred, width: 40, height: 40, bottom: ios ? 10 : 0 },
  headerSearchAndroid: { ...input, flex: 1, backgroundColor: colors.white },
  headerSearchIos: { ...input, flex: 1, backgroundColor: colors.white, bottom: 10 },

  // Rows
  row,
  containerRow: { ...row, padding: space.s },
  styleRow: { ...row, justifyContent: 'center', zIndex: ios ? 1 : undefined },
  styleItemRow: { ...row, justifyContent: 'space-between', padding: space.m },
  viewActionReport: { ...row, justifyContent: 'space-around', padding: space.s },
  rowTitleSellOutCheck: { ...row, padding: space.s, backgroundColor: '#ffd600' },

  // Texts
  text,
  title: { ...bold, fontSize: font.title },
  subTitle: note,
  lable: bold,
  lableShopInfo: bold,
  textShopInfo: text,
  labelSellout: bold,
  labelSellout_GLN: { ...bold, color: DEFAULT_COLOR },

  // Fields
  textbox: input,
  textbox_info_sellout: input,
  textbox_quantity_sellout: { ...input, width: 80, textAlign: 'center' },
  number: { ...text, textAlign: 'right' },
  inputNumber: { ...input, textAlign: 'center' },
  inputNote: { ...input, height: 100, paddingVertical: space.s, textAlignVertical: 'top' },
  noteEnter: note,
  viewEnter: { ...card, backgroundColor: colors.white },
  viewEnterEmployee: { ...card, backgroundColor: colors.white },
  viewNotEnterEmployee: card,
  checkbox: { ...centred, width: touch, height: touch },
  styleSwitchView: { transform: [{ scale: ios ? 0.8 : 1 }] },
  dropdownStyle: { borderRadius: radius.s, backgroundColor: colors.white },
  itemDropDownStyle: { ...row, minHeight: touch, paddingHorizontal: space.m },
  autocompleteContainer: { ...input, zIndex: 1, backgroundColor: colors.white },

  // Buttons
  buttonContainer: { ...row, justifyContent: 'center', gap: space.s, padding: space.s },
  buttonSave: { ...wideButton, backgroundColor: DEFAULT_COLOR },
  buttonLine: { ...wideButton, backgroundColor: colors.transparent, borderWidth: 1, borderColor: colors.black },

  // Camera
  preview: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  capture: { ...circle(64), margin: space.l, backgroundColor: colors.white },

  // Charts and curves
  chartcontent: { ...card, backgroundColor: colors.white },
  chart: { minHeight: ios ? 180 : 160 },
  chart_cirler: { ...centred, padding: space.m },
  outerCircle: { ...circle(24), borderWidth: 2, borderColor: DEFAULT_COLOR },
  innerCircle: { ...circle(12), backgroundColor: DEFAULT_COLOR },
  svgCurve: { position: 'absolute', width: deviceWidth },
  svgCurveStack: { position: 'absolute', width: deviceWidth * 0.75 },

  // Sell-out by model
  styleBackgroud_SellOut_Model: { flex: 1, backgroundColor: colors.homebackground },
  styleItemModel_SellOut: { ...card, margin: space.s, backgroundColor: colors.white },
  styleItemInfo_SellOut: { ...row, justifyContent: 'space-between', paddingVertical: space.xs },
});

export const deviceSize = { dwidth: deviceWidth, dheight: deviceHeight };

/** The minimum width of a tab: up to five tabs share the window, more of them scroll. */
export function minWidthTab(tabs?: readonly unknown[] | null): number {
  if (!tabs) return deviceWidth;
  return tabs.length && deviceWidth / Math.min(tabs.length, 5);
}
