/*
 * Draws one promotion as a card: its texts open the form, and the line below holds the photo,
 * album and delete buttons. Whether the row can still be changed is worked out once, from the sent
 * mark and from `isFree`, and decides both whether the texts react to a press and which buttons
 * are there. The row keeps no state of its own; each action goes to a callback of the list that
 * shows it.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import type { PhotoSource } from '@/photos/ownPhotos';
import type { Promotion } from '@/storage/prices/promotions';
import { space } from '@/Themes/tokens';

interface Props {
  promotion: Promotion;
  /**
   * Shown as it is in the badge beside the album button, so the caller counts the photos.
   */
  photoCount: number;
  /** Nothing is being sent, so unsent promotions can be changed. */
  isFree: boolean;
  /**
   * Off, the attach button is left out and photos can come only from the camera.
   */
  hasLibrary: boolean;
  onEdit: () => void;
  /**
   * Used by the swipe and by the trash button; the button passes it through `removeOne`, the swipe
   * calls for it directly.
   */
  onDelete: () => void;
  onPhoto: (source: PhotoSource) => void;
  onAlbum: () => void;
}

/** A promotion of the visit, with the buttons for its photos. */
export function PromotionResRow(props: Props) {
  const { promotion, photoCount, isFree, hasLibrary, onEdit, onDelete, onPhoto, onAlbum } = props;
  const { success, danger, info, accent } = useColors();
  // Only the number 1 counts as sent; 0 or a missing mark leaves the promotion open to changes.
  const isSent = promotion.upload === 1;
  // An unsent promotion in a free list can be edited, photographed and deleted. Once it is sent,
  // or while something is being sent, the album stays as the one working button.
  const mayChange = isFree && !isSent;
  // An empty title gives way to 'CTKM'. The lines for brand, category and content are left out
  // when empty, and a category name of '0' counts as empty too.
  const { titlePromotion, competitorName, categoryName, content, fromDate, toDate } = promotion;
  return (
    <View style={styles.row}>
      <GmailStyleSwipeableRow deleteItem={onDelete} enableRight={!mayChange}>
        <Card style={styles.card}>
          <Press disabled={!mayChange} onPress={onEdit} style={styles.texts}>
            <View style={styles.line}>
              <AppText style={styles.title}>{titlePromotion || 'CTKM'}</AppText>
              <Badge text={isSent ? 'OK' : 'NO'} color={isSent ? success : danger} />
            </View>
            {!!competitorName && <AppText>{`Hãng: ${competitorName}`}</AppText>}
            {!!categoryName && categoryName !== '0' && <AppText>{`Ngành hàng: ${categoryName}`}</AppText>}
            {!!content && <AppText>{`Nội dung: ${content}`}</AppText>}
            <AppText>{phrase`Từ ngày: ${fromDate}, Đến ngày: ${toDate}`}</AppText>
          </Press>
          <View style={styles.line}>
            {mayChange && (
              <ButtonAction iconName="camera" iconSize={20} iconColor={accent} onPress={() => onPhoto('camera')} />
            )}
            {mayChange && hasLibrary && (
              <ButtonAction iconName="attach" iconSize={20} iconColor={accent} onPress={() => onPhoto('library')} />
            )}
            <ButtonAction iconName="images" iconSize={20} iconColor={accent} onPress={onAlbum} />
            <Badge text={photoCount} color={info} />
            <View style={{ flex: 1 }} />
            {mayChange && (
              <ButtonAction iconName="trash" iconSize={20} iconColor={danger} onPress={() => removeOne(onDelete)} />
            )}
          </View>
        </Card>
      </GmailStyleSwipeableRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: space.l, marginBottom: space.m },
  card: { gap: space.s },
  texts: { gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { flex: 1, fontWeight: '600' },
});
