import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { DecisionNote } from './DecisionNote';
import { Decisions } from './Decisions';
import { type Kind, kindsOf } from './kinds';
import type { Request } from './rows';
import { ShopList } from './ShopList';
import type { Way } from './ways';

interface CardProps {
  row: Request;
  way: Way;
  /** Decisions are being sent. */
  busy: boolean;
  onEnter: (values: Partial<Request>) => void;
  /** Shows the stores, or hides them. */
  onExpand: (expandShops: 0 | 1) => void;
}

/** What an employee asks for on a day at a store, and the decisions on it. */
export function RequestCard({ row, way, busy, onEnter, onExpand }: CardProps) {
  const asked = kindsOf(row);
  const photos = way.showsPhotos && row.photos.length > 0 && (
    <View style={styles.photos}>
      <PhotoStrip photos={row.photos} columns={4} />
    </View>
  );
  return (
    <Card style={styles.card}>
      <View>
        <AppText style={styles.name}>{row.shopName}</AppText>
        {!!row.shiftName && <AppText style={styles.line}>{row.shiftName}</AppText>}
        {way.showsStores && !!row.listShopName && <AppText style={styles.line}>{row.listShopName}</AppText>}
      </View>
      {asked[0]?.name !== 'SHIFT' && photos}
      {asked.map((kind) => (
        <Asked
          key={kind.name}
          row={row}
          kind={kind}
          isDecided={way.decides.includes(kind.name)}
          busy={busy}
          onEnter={onEnter}
        >
          {kind.name === 'SHIFT' && photos}
        </Asked>
      ))}
      {row.shops.length > 0 && (
        <ShopList row={row} turnsArrow={way.turnsArrow} busy={busy} onEnter={onEnter} onExpand={onExpand} />
      )}
    </Card>
  );
}

interface AskedProps extends Pick<CardProps, 'row' | 'busy' | 'onEnter'> {
  kind: Kind;
  /** This screen decides on it. Otherwise the request is only shown. */
  isDecided: boolean;
  children: ReactNode;
}

function Asked({ row, kind, isDecided, busy, onEnter, children }: AskedProps) {
  const colors = useColors();
  const color = readable(namedColor(row[kind.color], colors) ?? colors.dark, colors.light);
  return (
    <View style={[styles.asked, { borderColor: colors.surface }]}>
      <View style={styles.status}>
        <Icon name={kind.icon} size={16} color={color} />
        <AppText style={[styles.name, { color }]}>{row[kind.status]}</AppText>
      </View>
      <View>
        {/* biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat */}
        {kind.lines(row).map((line, index) => !!line && <AppText key={index}>{line}</AppText>)}
      </View>
      {children}
      {isDecided && !isOn(row[kind.lock]) && (
        <Decisions
          decision={row[kind.decision]}
          disabled={busy}
          onDecide={(decision) => onEnter({ [kind.decision]: decision })}
        />
      )}
      <DecisionNote
        name={kind.note}
        title="Ghi chú"
        note={row[kind.note]}
        lock={isDecided ? row[kind.lock] : 1}
        disabled={busy}
        onChange={(note) => onEnter({ [kind.note]: note })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m, gap: space.m },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
  // From edge to edge of the card.
  photos: { marginHorizontal: -space.l },
  asked: { gap: space.s, borderTopWidth: 1, paddingTop: space.m },
  status: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
