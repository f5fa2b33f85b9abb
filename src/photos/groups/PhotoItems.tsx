import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { FaultPlace, useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { showSheet } from '@/components/sheets/sheets';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import { today } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { device } from '@/platform/device';
import { space } from '@/Themes/tokens';
import { SelectionBar } from '../grid/SelectionBar';
import { useSelection } from '../grid/useSelection';
import { type GroupSource, groupsOf, type PhotoGroup, photoSettings, typeOf } from '../report/groups';
import { countPhotos, isShort, photosWith } from '../report/minimums';
import { usePhotoReport } from '../report/usePhotoReport';
import { GroupRow } from './GroupRow';
import { shortSheet } from './ShortSheet';
import { sentBy } from './sentBy';
import { saveStampedCopy } from './stampedCopy';

interface Params {
  /** Of the report to which the photos belong; 1: sent or locked. */
  Status?: number | null;
  /** The groups; those of the report's settings unless given. */
  dataImageList?: GroupSource;
  /** A category, which the photos have in their types. */
  keyPhoto?: string;
  /** The groups are a list although there is a category. */
  isTakeInOther?: boolean;
  /** The report to which the photos belong; the current one unless given. */
  kpiData?: Partial<MenuItem>;
  /** Only `Status` locks, whatever was sent. */
  lockByStatus?: boolean;
  /** The header offers no sending: the report that opened this sends. */
  hideIcon?: boolean;
}

interface Props extends ScreenProps<Params | undefined> {
  /** False inside another report. */
  usedHeader?: boolean;
}

/** The photos of a report, taken group by group. */
export function PhotoItems(props: Props) {
  // A report that was sent meanwhile opens its photos afresh.
  return <Groups key={String(props.route.params?.Status)} {...props} />;
}

function Groups({ navigation, route, usedHeader = true }: Props) {
  const { Status, dataImageList, keyPhoto, isTakeInOther, kpiData, lockByStatus, hideIcon } = route.params ?? {};
  const shop = useAppState((state) => state.shopinfo);
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const { menu, visit, photos, take, remove, send, busy } = usePhotoReport(kpiData);
  const { ImageByList, isDrawInfo } = photoSettings(kpiinfo);
  const groups = groupsOf(dataImageList ?? ImageByList, isTakeInOther ? undefined : keyPhoto);
  const ofGroup = (group: PhotoGroup) => photosWith(photos ?? [], typeOf(group, keyPhoto));
  const isSent = !photos || sentBy(groups.flatMap(ofGroup), Status === 1, lockByStatus);
  const selection = useSelection<PhotoInfo>();

  const takeOf = (group: PhotoGroup) => {
    const photo = { photoType: typeOf(group, keyPhoto), photoDesc: group.nameVN };
    if (!isOn(isDrawInfo)) return take(photo);
    const options = {
      cameraType: device.os === 'android' ? 'front' : 'back',
      quality: 0.9,
      saveToPhotos: false,
    } as const;
    return take(photo, ([image]) => saveStampedCopy(image?.uri, { shop, title: menu.menuNameVN }), options);
  };

  const removeChosen = async (chosen: PhotoInfo[]) => {
    if (await remove(chosen)) ToastSuccess('Đã xóa', 'Deleted', 'top');
  };

  const list = useRef<FlatList>(null);
  const [fault, showPlace] = useFault();
  const showFault = useEffectEvent(() => {
    const index = groups.findIndex(({ code }) => code === fault?.at.group);
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.3 });
  });
  useEffect(() => {
    if (fault) showFault();
  }, [fault]);

  const isComplete = (taken: PhotoInfo[]) => {
    const counts = countPhotos(taken, { groups, category: keyPhoto ? { key: keyPhoto } : undefined });
    const short = counts.find(isShort);
    if (!short) return true;
    void showSheet(shortSheet, counts).then(() => showPlace({ group: short.group?.code }));
    return false;
  };
  const maySend = !hideIcon && !isSent && visit.workDate === today();
  const sendAll = () => send({ mayGo: isComplete, tell: 'toast', taskAlter: 'Đã hoàn thành' });

  return (
    <Page isInner={!usedHeader && !hideIcon}>
      {(usedHeader || hideIcon) && (
        <HeaderCustom
          title={menu.menuNameVN}
          leftFunc={() => navigation.goBack()}
          iconRight="cloud-upload-alt"
          rightFunc={maySend && sendAll}
          busy={busy}
        />
      )}
      {photos && (
        <FaultPlace value={fault}>
          <FlatList
            ref={list}
            data={groups}
            extraData={selection}
            keyExtractor={({ code }) => code}
            initialNumToRender={5}
            windowSize={5}
            contentContainerStyle={styles.groups}
            // Of a group that was not in view yet, the place can be guessed.
            onScrollToIndexFailed={({ index, averageItemLength }) =>
              list.current?.scrollToOffset({ offset: index * averageItemLength })
            }
            ListEmptyComponent={<EmptyState icon="camera" text="Chưa có hạng mục chụp hình" />}
            renderItem={({ item: group }) => (
              <GroupRow
                group={group}
                name={group.code}
                photos={ofGroup(group)}
                onAdd={isSent || Status ? undefined : () => void takeOf(group)}
                selection={selection}
                mayRemove={({ dataUpload, fileUpload }) => !isSent && !(dataUpload === 1 && fileUpload === 1)}
              />
            )}
          />
        </FaultPlace>
      )}
      <SelectionBar selection={selection} onRemove={removeChosen} />
    </Page>
  );
}

const styles = StyleSheet.create({
  groups: { flexGrow: 1, paddingVertical: space.m, gap: space.m },
});
