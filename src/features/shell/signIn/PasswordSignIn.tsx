/*
 * Draws the password part of the sign-in form and submits the login. The button and the keyboard's
 * "go" key both lead to `signIn`, which marks the attempt and then passes the number and the
 * password to `flow.submit`. The outcome comes back through `flow`: `isPending` turns on the
 * button's spinner, and `error` appears above the button.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput } from 'react-native';

import { isValidMobile } from '@/core/format/mobile';
import { AppButton, AppText, InlineMessage, TextField, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { LoginFlow } from './useLoginFlow';

interface PasswordSignInProps {
  flow: LoginFlow;
  mobileNumber: string;
  password: string;
  onPassword: (password: string) => void;
  hasTried: boolean;
  onHasTried: (hasTried: boolean) => void;
  onForgotten: () => void;
  /**
   * Lets the parent move the focus here once the mobile number is valid.
   */
  ref?: Ref<{ focus(): void }>;
}

export function PasswordSignIn({
  flow,
  mobileNumber,
  password,
  onPassword,
  hasTried,
  onHasTried,
  onForgotten,
  ref,
}: PasswordSignInProps) {
  const { color } = useTheme();
  // Starts hidden. It's local state, so the password is hidden again after this part was
  // unmounted, for example by a change of the method.
  const [isShown, setIsShown] = useState(false);
  const input = useRef<TextInput>(null);
  // The parent gets an object with `focus` alone, not the text input itself.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));

  // Any password that isn't empty will do here; its correctness is for the server to decide.
  const isComplete = isValidMobile(mobileNumber) && password !== '';

  function signIn() {
    // Comes before the check, so that an incomplete form shows its errors. The button is disabled
    // in that case, but the keyboard can still submit.
    onHasTried(true);
    // The keyboard can also submit while a login is under way, so `isPending` keeps a second one
    // from starting.
    if (isComplete && !flow.isPending) flow.submit({ mobileNumber, password });
  }

  return (
    <>
      <TextField
        ref={input}
        testID="input-password"
        label="رمز عبور"
        placeholder="رمز عبور خود را وارد کنید"
        value={password}
        onChangeText={onPassword}
        onSubmitEditing={signIn}
        error={hasTried && password === '' ? 'رمز عبور را وارد کنید' : undefined}
        secureTextEntry={!isShown}
        autoComplete="current-password"
        textContentType="password"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        ltr
        leading={<Icon name="lock-outline" size={20} color={color.textMuted} />}
        trailing={
          <Pressable
            testID="btn-password-toggle"
            accessibilityRole="button"
            accessibilityLabel={isShown ? 'پنهان کردن رمز' : 'نمایش رمز'}
            hitSlop={8}
            onPress={() => setIsShown(!isShown)}
          >
            <Icon name={isShown ? 'eye-off-outline' : 'eye-outline'} size={20} color={color.textMuted} />
          </Pressable>
        }
      />
      <Pressable
        testID="btn-forgot-password"
        accessibilityRole="link"
        hitSlop={12}
        onPress={onForgotten}
        style={styles.forgotten}
      >
        <AppText variant="caption" tone="accent" style={styles.link}>
          رمز عبور را فراموش کرده‌اید؟
        </AppText>
      </Pressable>
      {flow.error && <InlineMessage tone="danger" text={flow.error} testID="login-error" />}
      <AppButton
        testID="btn-login"
        title="ورود"
        icon={tint => <Icon name="arrow-left" size={18} color={tint} />}
        iconAfter
        disabled={!isComplete}
        loading={flow.isPending}
        onPress={signIn}
      />
    </>
  );
}

const styles = StyleSheet.create({
  forgotten: { alignSelf: 'flex-end' },
  link: { textDecorationLine: 'underline' },
});
