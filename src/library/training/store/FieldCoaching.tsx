import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ChosenField } from '@/inputs/ChosenField';
import { CountRow } from '@/inputs/CountRow';
import { ReportPage } from '@/reports/kit/frame/ReportPage';
import { PhotoGroups } from '@/reports/kit/photoGroups/PhotoGroups';
import { everyType } from '@/storage/library/storeTraining';
import { space } from '@/Themes/tokens';
import { useStoreTraining } from './useStoreTraining';

/** The training of a store's staff: how many took part, and photos of it. */
export function FieldCoaching({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const { report, isLoading, enterCount, typeName, choose, groups, photos } = useStoreTraining();
  const { visit, isOpen } = report;
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage} isLoading={isLoading}>
      <CountRow
        label="Số lượng FSM tham gia đào tạo"
        value={visit.fsmValue}
        index={0}
        total={1}
        isOpen={isOpen}
        onChange={enterCount}
      />
      <View style={styles.type}>
        <ChosenField label="Loại hình ảnh" text={typeName} hint={everyType} isOpen onPress={choose} />
      </View>
      <PhotoGroups report={photos} groups={groups} isOpen={isOpen} />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ type: { paddingHorizontal: space.l, paddingTop: space.m } });
