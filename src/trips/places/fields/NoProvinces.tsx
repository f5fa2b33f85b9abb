import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { NoRows } from '@/components/view/NoRows';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import type { FieldProps } from './field';

/** Shown as long as there are no provinces. If they failed to load, the user can try again. */
export function NoProvinces({ provinces: { data, isLoading, reload } }: Pick<FieldProps, 'provinces'>) {
  const { accent } = useColors();
  if (data?.length) return null;
  if (!isLoading) return <NoRows text="Chưa có tỉnh nào" isKnown={!!data} onRetry={reload} />;
  return (
    <View style={styles.busy}>
      <Spinner size={24} width={3} color={accent} />
    </View>
  );
}

const styles = StyleSheet.create({ busy: { alignItems: 'center', padding: space.m } });
