import { useState } from 'react';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Tabs } from '@/components/tabs/Tabs';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { CodePage } from './CodePage';
import { ResultPage } from './ResultPage';

interface Params {
  LinkTraining: string | null;
  LinkResult?: string | null;
  titlePage?: string;
}

const tabs = [
  { key: 'code', title: 'QR Code' },
  { key: 'results', title: 'Kết quả' },
];

/** A training for its trainer: the code that the trainees scan, and their results. */
export function TrainingResults({ navigation, route: { params } }: ScreenProps<Params>) {
  const menu = useAppState((state) => state.kpiinfo);
  const [index, setIndex] = useState(0);
  return (
    <Page>
      <HeaderCustom title={params.titlePage || menu.menuNameVN} leftFunc={navigation.goBack} />
      <Tabs
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        swipe={false}
        renderPage={({ key }) =>
          key === 'code' ? <CodePage link={params.LinkTraining} /> : <ResultPage link={params.LinkResult} />
        }
      />
    </Page>
  );
}
