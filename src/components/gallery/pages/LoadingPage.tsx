/*
 * Shows the loading views and animations in their running state, with isLoading fixed to true so
 * that they do not end. Two groups come from the exports of the looks and animations modules, so a
 * new export there appears here without an edit.
 */
import { View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import * as animations from '@/components/animation/animations';
import { IconAnimation } from '@/components/animation/IconAnimation';
import { LoadingDefault } from '@/components/loading/LoadingDefault';
import { LoadingView } from '@/components/loading/LoadingView';
import * as looks from '@/components/loading/looks';
import { ProgressCircleSnail } from '@/components/loading/ProgressCircleSnail';
import { Example, Examples } from '../Examples';

/**
 * Each export of looks is rendered with the same two props, so it has to be a component that
 * accepts them. The capital in Look matters: JSX would read a lower-case name as a built-in
 * element. The source iconAnimation appears twice, once in IconAnimation and once in the loop.
 */
export const LoadingPage = () => (
  <Examples>
    <Example title="LoadingView">
      <LoadingView isLoading title="Đang cập nhật dữ liệu" />
    </Example>
    <Example title="LoadingDefault">
      <LoadingDefault isLoading />
    </Example>
    {Object.entries(looks).map(([name, Look]) => (
      <Example key={name} title={name}>
        <Look isLoading isHome />
      </Example>
    ))}
    <Example title="ProgressCircleSnail">
      <View style={{ height: 160 }}>
        <ProgressCircleSnail isShowing />
      </View>
    </Example>
    <Example title="IconAnimation">
      <IconAnimation isLoop sourceIcon={animations.iconAnimation} />
    </Example>
    {Object.entries(animations).map(([name, source]) => (
      <Example key={name} title={name}>
        <Animation source={source} style={{ width: '100%', height: 120 }} />
      </Example>
    ))}
  </Examples>
);
