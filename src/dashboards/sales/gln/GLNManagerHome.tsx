import { useState } from 'react';
import { View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Pages } from '@/components/tabs/Pages';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { GLNManagerDashboard } from './GLNManagerDashboard';
import { TabBarOptions } from './TabBarOptions';

export const GLNManagerDetail = () => <View />;

const pages = [
  { title: 'Dashboard', icon: 'chart-bar', Content: GLNManagerDashboard },
  { title: 'Details', icon: 'solar-panel', Content: GLNManagerDetail },
];

export function GLNManagerHome({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const [index, setIndex] = useState(0);
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={navigation.goBack} />
      <Pages
        count={pages.length}
        index={index}
        onIndex={setIndex}
        swipe={false}
        renderPage={(at) => {
          const Content = pages[at]?.Content;
          return Content && <Content />;
        }}
      />
      <TabBarOptions tabs={pages} index={index} onIndex={setIndex} />
    </Page>
  );
}
