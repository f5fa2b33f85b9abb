import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { ChosenField } from '@/inputs/ChosenField';
import { CountRow } from '@/inputs/CountRow';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { ReportPage } from '@/reports/kit/frame/ReportPage';
import { useVisitReport } from '@/reports/kit/frame/useVisitReport';
import { PhotoGroups } from '@/reports/kit/photoGroups/PhotoGroups';
import {
  dataPhotoUpload,
  everyType,
  getListImageAudit,
  UploadDataTraining,
  UploadPhotoTraining,
  updateFSMValue,
} from '@/storage/library/storeTraining';
import { isAccepted, noteEntry } from '@/storage/visits/reportState';
import { space } from '@/Themes/tokens';
import { checks, type Facts } from './checks';
import { chooseType, groupsOf } from './photoTypes';

/** The training of a store's staff: how many took part, and photos of it. It may go again and again. */
export function FieldCoaching({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const dispatch = useAppDispatch();
  const { data: types = [], isLoading } = useLoaded(getListImageAudit);
  const [typeName, setTypeName] = useState(everyType);
  const photoReport = usePhotoReport();
  const groups = groupsOf(types, typeName, photoReport.photos ?? []);

  const report = useVisitReport<Facts>({
    isSent: false,
    closedBy: [],
    read: async ({ visit }) => ({
      photos: await dataPhotoUpload(visit),
      isAccepted: await isAccepted(visit),
      firstType: groups[0]?.group.code,
    }),
    checks,
    send: async (_, { visit }) => {
      await UploadDataTraining(visit);
      await UploadPhotoTraining(visit);
    },
  });

  const count = (fsmValue: number | null) => {
    void dispatch(AppCreateAction.SetReport({ ...photoReport.visit, fsmValue }));
    void updateFSMValue(report.visit, fsmValue);
    void noteEntry(report.visit);
  };
  const choose = async () => setTypeName((await chooseType(types, typeName)) ?? typeName);
  const take: typeof photoReport.take = async (...photo) => {
    await photoReport.take(...photo);
    setTypeName(everyType);
  };
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage} isLoading={isLoading}>
      <CountRow
        label="Số lượng FSM tham gia đào tạo"
        value={report.visit.fsmValue}
        index={0}
        total={1}
        isOpen={report.isOpen}
        onChange={count}
      />
      <View style={styles.type}>
        <ChosenField label="Loại hình ảnh" text={typeName} hint={everyType} isOpen onPress={choose} />
      </View>
      <PhotoGroups report={{ ...photoReport, take }} groups={groups} isOpen={report.isOpen} />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ type: { paddingHorizontal: space.l, paddingTop: space.m } });
