import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { Card } from '@/components/view/Card';
import { AppText } from '@/core/view/AppText';
import type { ReportVisit } from '@/storage/send/sendReport';
import { font, space } from '@/Themes/tokens';
import { ReportPhotos } from '../ReportPhotos';

interface Props {
  heading?: string | null;
  /** What the number is called. */
  label?: string | null;
  /** The column that holds the number. Without it, the card has no number field. */
  name?: string;
  value?: number | null;
  onCount: (value: number | null) => void;
  visit: ReportVisit;
  photoType: string;
  /** Shows only photos of exactly this type. Default: also those whose type contains it. */
  isExactType?: boolean;
  isOpen: boolean;
  /** Further inputs. */
  children?: ReactNode;
}

/** How many people were trained in something, with photos. */
export function TraineeCard({ heading, label, name, value, onCount, isOpen, children, isExactType, ...photos }: Props) {
  const title = label || 'Nhập số lượng học viên';
  return (
    <Card style={styles.card}>
      {!!heading && (
        <AppText role="heading" style={styles.heading}>
          {heading}
        </AppText>
      )}
      <View style={styles.line}>
        <AppText style={styles.title}>{title}</AppText>
        {name && (
          <NumberField
            name={name}
            label={heading ? `${heading}: ${title}` : title}
            placeholder="SL"
            maxLength={50}
            value={value}
            editable={isOpen}
            onChange={onCount}
            style={styles.count}
          />
        )}
      </View>
      {children}
      <View style={styles.photos}>
        {/* The list reuses its cards. Without the key, a selection of photos would pass to another item. */}
        <ReportPhotos key={photos.photoType} {...photos} isOpen={isOpen} isExact={isExactType} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m, paddingBottom: space.s },
  heading: { fontSize: font.title, fontWeight: '700' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { flex: 1, fontWeight: '600' },
  count: { width: '36%' },
  // The photos reach to the edges of the card.
  photos: { marginHorizontal: -space.l },
});
