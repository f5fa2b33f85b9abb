import { useState } from 'react';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { currentPosition } from '@/platform/location';
import { useVisitReport } from '@/reports/kit/frame/useVisitReport';
import {
  dataPhotoUpload,
  everyType,
  getListImageAudit,
  UploadDataTraining,
  UploadPhotoTraining,
  updateFSMValue,
} from '@/storage/library/storeTraining';
import { isAccepted, noteEntry } from '@/storage/visits/reportState';
import { checks, type Facts } from './checks';
import { chooseType, groupsOf } from './photoTypes';

/** The position of photos until the phone knows its own. */
const nowhere = { latitude: 0, longitude: 0, accuracy: 0 };

/** The training of a visit, which can be sent several times. */
export function useStoreTraining() {
  const dispatch = useAppDispatch();
  const { data: types = [], isLoading } = useLoaded(getListImageAudit);
  const [typeName, setTypeName] = useState(everyType);
  const photos = usePhotoReport();
  const groups = groupsOf(types, typeName, photos.photos ?? []);

  const report = useVisitReport<Facts>({
    isSent: false,
    closedBy: [],
    read: async ({ visit }) => ({
      visit,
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

  const { data: position = nowhere, reload: locate } = useLoaded(currentPosition);
  const take: typeof photos.take = async (photo, ...more) => {
    const { latitude, longitude, accuracy } = position;
    report.fault?.end();
    await photos.take({ ...photo, latitude, longitude, accuracy }, ...more);
    setTypeName(everyType);
    await locate();
  };
  return {
    report,
    isLoading,
    enterCount: (fsmValue: number | null) => {
      void dispatch(AppCreateAction.SetReport({ ...photos.visit, fsmValue }));
      void updateFSMValue(photos.visit, fsmValue);
      void noteEntry(report.visit);
    },
    typeName,
    choose: async () => setTypeName((await chooseType(types, typeName)) ?? typeName),
    groups,
    photos: { ...photos, take },
  };
}
