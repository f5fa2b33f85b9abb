import { Image, StyleSheet, View } from 'react-native';
import { GetUrl } from '@/core/request/addresses';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { radius, space } from '@/Themes/tokens';
import { blocksOf, type Piece } from './body';

interface Props {
  body: string;
  onLink: (address: string) => void;
}

export function MessageBody({ body, onLink }: Props) {
  const { greylight } = useColors();
  // biome-ignore-start lint/suspicious/noArrayIndexKey: the pieces of a text never move
  return (
    <View style={styles.body}>
      {blocksOf(body).map((block, index) =>
        'picture' in block ? (
          <View key={index} style={styles.picture}>
            <AppText numberOfLines={1} style={{ color: greylight }}>
              {'-'.repeat(31)}
            </AppText>
            <Image source={{ uri: GetUrl(block.picture) }} resizeMode="contain" style={styles.image} />
          </View>
        ) : (
          <AppText key={index} selectable style={styles.text}>
            {block.pieces.map((piece, index) => (
              <BodyPiece key={index} piece={piece} onLink={onLink} />
            ))}
          </AppText>
        ),
      )}
    </View>
  );
  // biome-ignore-end lint/suspicious/noArrayIndexKey: the pieces of a text never move
}

function BodyPiece({ piece, onLink }: { piece: Piece; onLink: Props['onLink'] }) {
  const { info, light } = useColors();
  if ('text' in piece) return piece.text;
  return (
    <AppText role="link" onPress={() => onLink(piece.link)} style={{ color: readable(info, light) }}>
      {'Chi tiết>>'}
    </AppText>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.m },
  text: { lineHeight: 23 },
  picture: { gap: space.s, alignItems: 'center' },
  image: { width: '100%', height: 240, borderRadius: radius.m },
});
