import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type ViewInstance } from 'react-native';
import { Button } from '@/components/view/Button';
import { phrase } from '@/core/format/text';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { copyText, share } from '@/platform/outside';
import { snapshot } from '@/platform/snapshot';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';
import { type CardTexts, cardMessage, ownTexts, type ShareInfoRow } from './dayTexts';
import { growing } from './growing';

/** The day of one store, with texts that the user may change. */
export function DayCard({ row }: { row: ShareInfoRow }) {
  const { light, surface, greylight, danger } = useColors();
  const own = ownTexts(row);
  const [typed, setTyped] = useState(own);
  const picture = useRef<ViewInstance>(null);
  const [isPictured, setPictured] = useState(false);
  const [busy, run] = useBusy();

  const field = (name: keyof CardTexts, label: string) => ({
    label,
    value: typed[name],
    // This text is shared if the user leaves the field empty.
    placeholder: own[name],
    isPictured,
    onChange: (text: string) => setTyped((known) => ({ ...known, [name]: text })),
  });
  const copy = async () => {
    await copyText(cardMessage(row, typed));
    ToastSuccess('Đã sao chép');
  };
  const sharePicture = useEffectEvent(() =>
    run(async () => {
      if (!picture.current) return;
      // A phone with little memory may fail to take the picture of a long card.
      const url = await snapshot(picture.current, { quality: 0.8 }).finally(() => setPictured(false));
      await share({ title: 'ShareReportInfo', url });
    }),
  );
  // The picture can be taken only after the fields are drawn as texts.
  useEffect(() => {
    if (isPictured) void sharePicture();
  }, [isPictured]);

  return (
    <View style={[styles.card, { backgroundColor: light, borderColor: surface }]}>
      <View ref={picture} collapsable={false} style={[styles.picture, { backgroundColor: light }]}>
        <AppText style={[styles.date, { color: greylight, borderColor: surface }]}>{row.workDate}</AppText>
        <AppText style={styles.store}>{row.shopInfo}</AppText>
        <AppText>{row.pgName}</AppText>
        <AppText>{row.managerName}</AppText>
        <AppText>{phrase`Mã cửa hàng: ${row.shopCode}`}</AppText>
        <AppText>Mã kho: </AppText>
        <CardField {...field('warehouse', 'Mã kho')} placeholder="Nhập mã kho" isLine />
        <AppText style={styles.strong}>Sellout Update: </AppText>
        <CardField {...field('summary', 'Sellout Update')} isStrong />
        <CardField {...field('products', 'Sản phẩm đã bán')} />
        <AppText style={[styles.strong, { color: readable(danger, light) }]}>Hàng thiếu:</AppText>
        <CardField {...field('missing', 'Hàng thiếu')} />
      </View>
      <View style={[styles.buttons, { borderColor: surface }]}>
        <Button
          kind="plain"
          icon="copy"
          title="Copy nội dung"
          disabled={busy}
          onPress={() => run(copy)}
          style={styles.button}
        />
        <View style={[styles.between, { backgroundColor: surface }]} />
        <Button
          kind="plain"
          icon="share-alt"
          title="Share nội dung"
          disabled={busy}
          onPress={() => setPictured(true)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

interface FieldProps {
  label: string;
  value: string;
  placeholder: string;
  isLine?: boolean;
  isStrong?: boolean;
  /** Shows a plain text instead of the field, for a picture of the card. */
  isPictured: boolean;
  onChange: (text: string) => void;
}

function CardField({ label, value, placeholder, isLine, isStrong, isPictured, onChange }: FieldProps) {
  const { accent, dark, backgroundContent, hint } = useColors();
  const look = [styles.field, isStrong && styles.strong];
  if (isPictured) return <AppText style={look}>{value || (isLine ? '' : placeholder)}</AppText>;
  return (
    <TextInput
      aria-label={label}
      multiline={!isLine}
      value={value}
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={hint}
      style={[look, growing, { color: dark, backgroundColor: backgroundContent, outlineColor: accent }]}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.s,
    marginVertical: space.l,
    borderRadius: radius.l,
    borderWidth: 1,
    boxShadow: shadow.card,
    overflow: 'hidden',
  },
  picture: { padding: space.l, gap: space.s },
  date: { fontSize: font.small, fontStyle: 'italic', borderBottomWidth: 1, paddingBottom: space.s },
  store: { fontSize: font.title, fontWeight: '700' },
  strong: { fontWeight: '700' },
  field: {
    minHeight: touch,
    paddingHorizontal: space.m,
    paddingVertical: space.m,
    borderRadius: radius.s,
    fontSize: font.body,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  buttons: { flexDirection: 'row', borderTopWidth: 1, paddingVertical: space.xs },
  button: { flex: 1, paddingHorizontal: space.s },
  between: { width: 1 },
});
