import { StyleSheet } from 'react-native';
import { Page } from '@/components/view/Page';
import { WavyHeader } from '@/core/screens/login/WavyHeader';
import { AppText } from '@/core/view/AppText';

export const ScreenOne = () => (
  <Page>
    <WavyHeader />
    <AppText role="heading" style={styles.title}>
      Work Menu
    </AppText>
  </Page>
);

const styles = StyleSheet.create({ title: { fontSize: 30, fontWeight: '700', textAlign: 'center' } });
