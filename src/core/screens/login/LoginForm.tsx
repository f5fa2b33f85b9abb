import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { PrivacyPage } from './PrivacyPage';
import { PR0VIDER } from './social/social';
import type { useSignIn } from './useSignIn';

type Props = ReturnType<typeof useSignIn> & { onForgotten: () => void };

export function LoginForm({ busy, onLoginPress, SignInWithOut, onForgotten, ...form }: Props) {
  const colors = useColors();
  const password = useRef<TextInput>(null);
  const [isShowPass, setShowPass] = useState(false);
  return (
    <>
      <FormGroup
        editable
        isFocusable
        iconName="user"
        iconColor={colors.greylight}
        placeholder="Tên đăng nhập"
        value={form.username}
        handleChangeForm={form.setUsername}
        onClearTextAndroid={form.setUsername}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => password.current?.focus()}
      />
      <FormGroup
        editable
        isFocusable
        iconName="lock"
        iconColor={colors.greylight}
        placeholder="Mật khẩu"
        value={form.password}
        handleChangeForm={form.setPassword}
        useClearAndroid={false}
        isSecure={!isShowPass}
        iconRight={isShowPass ? 'eye' : 'eye-slash'}
        iconColorRight={colors.greylight}
        rightFunc={() => setShowPass(!isShowPass)}
        inputRefFull={password}
        onSubmitEditing={onLoginPress}
      />
      <Button title="Đăng nhập" busy={busy} onPress={onLoginPress} />
      <Press onPress={onForgotten} style={styles.forgotten}>
        <AppText style={{ color: colors.accent }}>Quên mật khẩu?</AppText>
      </Press>
      <View style={styles.or}>
        <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
        <AppText style={styles.small}>hoặc đăng nhập bằng</AppText>
        <View style={[styles.line, { backgroundColor: colors.grayLight }]} />
      </View>
      <View style={styles.providers}>
        {([PR0VIDER.F, PR0VIDER.G] as const).map((provider) => (
          <Button
            key={provider}
            kind="quiet"
            icon={`logo-${provider.toLowerCase()}`}
            title={provider}
            disabled={busy}
            onPress={() => SignInWithOut(provider)}
            style={{ flex: 1 }}
          />
        ))}
      </View>
      <PrivacyPage />
    </>
  );
}

const styles = StyleSheet.create({
  forgotten: { minHeight: touch, alignItems: 'center', justifyContent: 'center' },
  or: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { flex: 1, height: 1 },
  small: { fontSize: font.small },
  providers: { flexDirection: 'row', gap: space.s },
});
