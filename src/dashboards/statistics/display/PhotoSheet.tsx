import { StyleSheet } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { PhotoGallery, type ReportPhoto } from './PhotoGallery';

const PhotoSheet = ({ payload, close }: SheetProps<ReportPhoto[]>) => (
  <>
    <Button kind="quiet" title="ĐÓNG" onPress={() => close()} style={styles.close} />
    <PhotoGallery data={payload} />
  </>
);

export const showPhotos = registerSheet('detailDashboardPhoto', PhotoSheet, { full: true });

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end', marginHorizontal: space.l } });
