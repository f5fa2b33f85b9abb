import { ScrollView } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Card } from '@/components/view/Card';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { space } from '@/Themes/tokens';
import { SupportContacts } from './SupportContacts';

export const SupportInfo = ({ navigation }: ScreenProps) => (
  <Page>
    <HeaderCustom title="Thông tin liên hệ" leftFunc={() => navigation.goBack()} />
    <ScrollView contentContainerStyle={{ padding: space.l }}>
      <Card>
        <SupportContacts />
      </Card>
    </ScrollView>
  </Page>
);
