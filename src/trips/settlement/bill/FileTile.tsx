import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { SentMark } from '@/photos/grid/SentMark';
import { font, radius, space, touch } from '@/Themes/tokens';
import type { BillFileEntry } from '../bills';
import { sizeText } from './files';

interface Props {
  file: BillFileEntry;
  /** Whether the file is selected; undefined while the user is not selecting files. */
  chosen: boolean | undefined;
  onPress: () => unknown;
  onLongPress: () => void;
}

export const RenderItemDocument = (props: Props) => (
  <FileTile {...props} name={props.file.name}>
    <AppText style={styles.size}>{`${sizeText(props.file.size)}PDF tài liệu`}</AppText>
  </FileTile>
);

export const RenderItemLink = (props: Props) => <FileTile {...props} name={props.file.url ?? props.file.name} />;

function FileTile({ file, name, chosen, children, ...presses }: Props & { name: string; children?: ReactNode }) {
  const { red, danger, greylight, light, grayLight } = useColors();
  const isPicking = chosen !== undefined;
  return (
    <Press
      role={isPicking ? 'checkbox' : 'button'}
      aria-checked={chosen}
      {...presses}
      style={[styles.tile, { backgroundColor: light, borderColor: chosen ? danger : grayLight }]}
    >
      <Icon name="file-pdf" size={24} color={red} />
      <View style={styles.texts}>
        <AppText numberOfLines={2}>{name}</AppText>
        {children}
      </View>
      {isPicking && (
        <Icon name={chosen ? 'check-circle' : 'ellipse-outline'} size={20} color={chosen ? danger : greylight} />
      )}
      {!isPicking && file.isSend === 1 && <SentMark photo={{ dataUpload: 1, fileUpload: 1 }} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.l,
    padding: space.m,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  texts: { flex: 1 },
  size: { fontSize: font.small, fontStyle: 'italic' },
});
