import { ScrollView, StyleSheet, View } from 'react-native';
import { SwitchRow } from '@/components/form/SwitchRow';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { Settings } from '@/core/session/settings';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { chooseCleanUp } from './CleanUpSheet';
import { isOn, type Switches, sections, titleOf, turned } from './sections';
import { useSettings } from './useSettings';

export function SettingsScreen({ navigation }: ScreenProps) {
  const colors = useColors();
  const { settings, isSaving, change } = useSettings();

  const turn = (key: keyof Switches, on: boolean) => {
    const part = turned(settings, key, on);
    void change(part);
    if (!part.cleanDataPhoto?.isOpenClean) return;
    const choose = (cleanDataPhoto: Settings['cleanDataPhoto']) => change({ cleanDataPhoto });
    void chooseCleanUp({ chosen: part.cleanDataPhoto, choose });
  };

  return (
    <Page>
      <HeaderCustom title="Cài đặt" leftFunc={() => navigation.goBack()} />
      <LoadingView isLoading={isSaving} title="Đang kết nối..." />
      <ScrollView contentContainerStyle={styles.content}>
        {sections.map(({ title, rows }) => (
          <View key={title}>
            <AppText
              role="heading"
              style={[styles.heading, { color: readable(colors.greydark, colors.backgroundContent) }]}
            >
              {title}
            </AppText>
            <View style={[styles.card, { backgroundColor: colors.light, borderColor: colors.surface }]}>
              {rows.map((row) => {
                const on = isOn(settings, row.key);
                return (
                  <SwitchRow
                    key={row.key}
                    icon={row.icon[on ? 0 : 1]}
                    title={titleOf(settings, row)}
                    on={on}
                    onTurn={(next) => turn(row.key, next)}
                  />
                );
              })}
            </View>
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.l, gap: space.xl },
  heading: { fontSize: font.small, fontStyle: 'italic', paddingHorizontal: space.xs, paddingBottom: space.s },
  card: { borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
});
