// The loading views of the editions that have one of their own.
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import bars from '@/components/animation/files/bars.json';
import disc from '@/components/animation/files/disc.json';
import dots from '@/components/animation/files/dots.json';
import swap from '@/components/animation/files/swap.json';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { Countdown } from './Countdown';
import type { LoadingProps } from './LoadingDefault';

interface Look {
  text?: string;
  color: 'dark' | 'redgray' | 'blacklight';
  source?: object;
  height?: number;
  /** Points between the top of the view and its animation. */
  drop?: number;
  /** Shows a countdown if `isHome` is set. */
  counts?: boolean;
  takesTitleStyle?: boolean;
}

/** The title over the upper part of an animation, whose lower part moves. */
function Titled({ isLoading, title, styles, isHome, titleStyle, look }: LoadingProps & { look: Look }) {
  const colors = useColors();
  if (isLoading !== true) return null;
  const titleLook = [shared.title, { color: readable(colors[look.color], colors.surface) }];
  return (
    <View role="status" style={[styles, shared.wide]}>
      <View style={[shared.wide, { marginTop: look.drop }]}>
        <Animation source={look.source ?? dots} style={{ width: 100, height: look.height ?? 80 }} />
        <View style={shared.over}>
          {look.counts && isHome && <Countdown style={titleLook} />}
          <AppText style={[titleLook, look.takesTitleStyle && titleStyle]}>
            {title || (look.text ?? 'Đang tải dữ liệu')}
          </AppText>
        </View>
      </View>
    </View>
  );
}

const looks = {
  volna: { text: 'Đang tải...', color: 'dark', source: bars },
  gln: { color: 'redgray', drop: 3, counts: true },
  ferrox: { color: 'dark' },
  velmar: { color: 'redgray', source: swap },
  bellun: { color: 'redgray', height: 70, drop: 3 },
  counting: { color: 'blacklight', drop: 2, counts: true, takesTitleStyle: true },
} satisfies Record<string, Look>;

export const LoadingViewVolna = (props: LoadingProps) => <Titled {...props} look={looks.volna} />;
export const LoadingViewGLN = (props: LoadingProps) => <Titled {...props} look={looks.gln} />;
export const LoadingViewFerrox = (props: LoadingProps) => <Titled {...props} look={looks.ferrox} />;
export const LoadingViewVelmar = (props: LoadingProps) => <Titled {...props} look={looks.velmar} />;
export const LoadingViewBellun = (props: LoadingProps) => <Titled {...props} look={looks.bellun} />;
export const LoadingViewHBN = (props: LoadingProps) => <Titled {...props} look={looks.counting} />;
export const LoadingViewMYR = LoadingViewHBN;
export const LoadingViewOffice = LoadingViewHBN;

/** The title above a disc with the countdown. */
export function LoadingViewZeph({ isLoading, title, styles }: LoadingProps) {
  const colors = useColors();
  if (isLoading !== true) return null;
  return (
    <View role="status" style={[styles, shared.wide]}>
      <AppText style={[shared.title, { color: colors.accent, margin: 5 }]}>{title || 'Đang tải...'}</AppText>
      <View style={shared.box}>
        <Animation source={disc} color={colors.primary} style={shared.fill} />
        <Countdown style={[shared.number, { color: colors.white }]} />
      </View>
    </View>
  );
}

const shared = StyleSheet.create({
  wide: { width: '100%', alignItems: 'center' },
  over: { position: 'absolute', top: 8, left: 0, right: 0 },
  title: { fontWeight: '700', textAlign: 'center' },
  box: { width: 120, height: 120, alignItems: 'center', justifyContent: 'center' },
  fill: { position: 'absolute', width: 120, height: 120 },
  number: { fontSize: 32, fontWeight: '700' },
});
