import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GetUrl } from '@/core/request/addresses';
import type { Employee } from '@/core/session/record';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space } from '@/Themes/tokens';

/** Loads the viewer only when it is needed, because it is large and the first screen does not use it. */
async function view(photoPath: string | undefined) {
  const { viewPhotos } = await import('@/photos/viewer/viewPhotos');
  await viewPhotos([{ photoPath }]);
}

/** Who is signed in. */
export function Person({ employee }: { employee: Partial<Employee> }) {
  const { surface, accent, greylight } = useColors();
  const uri = GetUrl(employee.photo);
  return (
    <View style={styles.person}>
      <Press
        aria-label="Xem ảnh đại diện"
        disabled={!uri}
        onPress={() => view(uri)}
        style={[styles.photo, { backgroundColor: surface }]}
      >
        <Icon name="user" size={24} color={accent} />
        {!!uri && <Image source={{ uri }} style={StyleSheet.absoluteFill} />}
      </Press>
      <View style={{ flex: 1 }}>
        <AppText style={[styles.code, { color: greylight }]}>
          {`Mã nhân viên: ${employee.employeeCode || 'Chưa có thông tin'}`}
        </AppText>
        {!!employee.employeeName && <AppText style={styles.name}>{employee.employeeName}</AppText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
  photo: {
    width: 60,
    height: 60,
    borderRadius: 30,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  code: { fontSize: font.small },
  name: { fontSize: font.title, fontWeight: '700' },
});
