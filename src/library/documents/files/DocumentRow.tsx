import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { DocumentFile, DocumentItem } from '@/storage/library/documents';
import { font, space } from '@/Themes/tokens';

interface Props {
  document: DocumentItem;
  /** From 1. */
  index: number;
  onView: (file: DocumentFile) => void;
}

export function DocumentRow({ document: { DocumentName, Description, FilePath }, index, onView }: Props) {
  const { light, surface, greylight } = useColors();
  const files = listIn<DocumentFile>(FilePath) ?? [];
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <AppText style={styles.name}>{phrase`${index}/ ${DocumentName}`}</AppText>
      {!!Description && <AppText style={[styles.description, { color: greylight }]}>{Description}</AppText>}
      {/* The key resets the scroll position when the list reuses this view for another document. */}
      <ScrollView key={index} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.files}>
        {files.map((file, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the files of a document never move
          <View key={index} style={styles.file}>
            <Button kind="quiet" icon="eye" title={phrase`Xem ${file.FileType}`} onPress={() => onView(file)} />
            <AppText style={[styles.date, { color: greylight }]}>{file.createDate}</AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: space.l, gap: space.s, borderBottomWidth: 1 },
  name: { fontWeight: '700' },
  description: { fontSize: font.small, fontStyle: 'italic' },
  files: { flexGrow: 1, justifyContent: 'flex-end', gap: space.s },
  file: { alignItems: 'center', gap: space.xs },
  date: { fontSize: font.tiny },
});
