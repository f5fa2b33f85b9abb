import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { NoRows } from '@/components/view/NoRows';
import { groupedBy } from '@/core/format/lists';
import { formatNumber } from '@/core/format/numbers';
import { Capitalize, phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { dayOf } from '../model/days';
import type { TripRequestRow } from './request';

interface Props {
  rows: readonly TripRequestRow[];
  onOpen: (row: TripRequestRow) => void;
  onRetry: () => unknown;
}

/** The requests by their status. */
export function RequestTabs({ rows, onOpen, onRetry }: Props) {
  const [index, setIndex] = useState(0);
  const tabs = [...groupedBy(rows, 'status')].flatMap(([status, own]) =>
    status ? [{ key: status, title: `(${own.length}) ${Capitalize(status)}`, own }] : [],
  );
  if (!tabs.length) return <NoRows text="Chưa có đề xuất công tác" isKnown onRetry={onRetry} />;
  return (
    <Tabs
      tabs={tabs}
      index={index}
      onIndex={setIndex}
      renderPage={({ own }) => (
        <GroupedList
          rows={own}
          header={<Columns texts={['ĐỢT CT', 'NƠI CT', 'TRỢ CẤP']} isHead />}
          renderRow={(row) => (
            <Press onPress={() => onOpen(row)}>
              <Columns texts={textsOf(row)} />
            </Press>
          )}
        />
      )}
    />
  );
}

/** The texts of a row. The period breaks only between its days. */
const textsOf = ({ fromDate, toDate, provinceFromVN, provinceToVN, totalSupport }: TripRequestRow) => [
  `${dayOf(fromDate).format('DD\u2011MMM')} -> ${dayOf(toDate).format('DD\u2011MMM\u00a0YY')}`,
  phrase`${provinceFromVN} -> ${provinceToVN}`,
  formatNumber(totalSupport, ',') || '0',
];

function Columns({ texts, isHead }: { texts: string[]; isHead?: true }) {
  const { grayLight, greylight } = useColors();
  return (
    <View style={[styles.row, { borderColor: grayLight }]}>
      {texts.map((text, index) => (
        <AppText
          key={text}
          style={[styles.text, index < 2 ? styles.wide : styles.money, isHead && [styles.title, { color: greylight }]]}
        >
          {text}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  text: { fontSize: font.small },
  title: { fontWeight: '700' },
  wide: { flex: 35 },
  money: { flex: 30, textAlign: 'right' },
});
