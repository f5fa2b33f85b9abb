import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import type { Navigation } from '@/core/navigation/navigation';
import { useLoaded } from '@/core/view/useLoaded';
import { menuRule } from '@/menus/menuRule';
import { useMenuPress } from '@/menus/useMenuPress';
import { GetMenu } from '@/storage/menus/menus';
import { space } from '@/Themes/tokens';

/** Buttons for the report and its test, which is the training page of the menu. Hidden if the menu has no such page. */
export function HeaderView({ navigation }: { navigation: Navigation }) {
  const { press } = useMenuPress(navigation);
  const { data: page } = useLoaded(async () => (await GetMenu()).find(menuRule.isTraining));
  if (!page) return null;
  return (
    <View style={styles.bar}>
      <Button chosen title="Thông tin" onPress={() => {}} style={styles.button} />
      <Button chosen={false} title="Bài kiểm tra" onPress={() => press(page)} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
