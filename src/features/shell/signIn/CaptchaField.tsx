/*
 * Shows a captcha picture with a field for the answer and a button for a new picture. The parent
 * owns the answer and the captcha's id and hears of both through callbacks, while the picture
 * stays here with the request that loaded it. A new captcha is loaded on each visit to the screen,
 * on a press of the button and when the parent calls refresh through the ref.
 */
import { Image } from 'expo-image';
import { useIsFocused } from 'expo-router';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, type TextInput, View } from 'react-native';

import { digitsOnly } from '@/core/format/digits';
import { TextField, useTheme } from '@/design';
import { Caption, Icon } from '@/patterns';

import { useCaptcha } from './changes';
import { CAPTCHA_LENGTH } from './rules';

export interface CaptchaFieldHandle {
  refresh(): void;
  focus(): void;
}

interface CaptchaFieldProps {
  value: string;
  onChange: (answer: string) => void;
  /**
   * Gets an empty string when a refresh starts and the new id once the captcha has arrived.
   */
  onCaptchaId: (captchaId: string) => void;
  error?: string;
  ref?: Ref<CaptchaFieldHandle>;
}

export function CaptchaField({ value, onChange, onCaptchaId, error, ref }: CaptchaFieldProps) {
  const { color, component, controlHeight, space } = useTheme();
  const { mutate: loadCaptcha, data: captcha, isPending, isError } = useCaptcha();
  const input = useRef<TextInput>(null);

  // The answer and the id belong to the old picture, so both are cleared before the request
  // starts. If it fails, the id stays empty and the message below points to the button.
  function refresh() {
    onChange('');
    onCaptchaId('');
    loadCaptcha(undefined, { onSuccess: ({ captchaId }) => onCaptchaId(captchaId) });
  }

  // The server accepts each captcha only once, so every visit to the screen needs a new one.
  const isInView = useIsFocused();
  // Calls the refresh of the latest render without being a dependency of the effect. With refresh
  // itself in the list, each render would load another captcha.
  const refreshForVisit = useEffectEvent(refresh);
  useEffect(() => {
    // The effect also runs when the user leaves the screen; nothing is loaded then.
    if (isInView) refreshForVisit();
  }, [isInView]);
  // Has no dependency list, so the handle is renewed on each render and its refresh uses the
  // parent's current callbacks.
  useImperativeHandle(ref, () => ({ refresh, focus: () => input.current?.focus() }));

  // A failed load goes before an error in the answer, which can't be given without a picture. The
  // text appears once, in the caption below the row; the field gets the error with its own text
  // hidden.
  const message = isError ? 'دریافت کد امنیتی انجام نشد؛ با دکمهٔ «کد جدید» دوباره تلاش کنید.' : error;
  // Shared by the picture and the button, so that the two match in height, border and background.
  const frame = {
    height: controlHeight.lg,
    borderRadius: component.fieldRadius,
    borderColor: component.fieldBorder,
    backgroundColor: component.fieldBg,
  };
  return (
    <View style={{ gap: space[1] }}>
      <View style={[styles.row, styles.wrapping, { gap: space[2] }]}>
        <View style={styles.answer}>
          <TextField
            ref={input}
            label="کد امنیتی"
            placeholder="کد امنیتی را وارد کنید"
            value={value}
            onChangeText={text => onChange(digitsOnly(text).slice(0, CAPTCHA_LENGTH))}
            error={error}
            hideErrorText
            keyboardType="number-pad"
            autoComplete="off"
            maxLength={CAPTCHA_LENGTH}
            ltr
            testID="input-captcha"
          />
        </View>
        <View style={[styles.row, { gap: space[2] }]}>
          <View style={[styles.frame, styles.picture, frame]}>
            {captcha && (
              <Image
                source={captcha.imageDataUri}
                contentFit="contain"
                accessibilityLabel="تصویر کد امنیتی"
                style={styles.image}
              />
            )}
          </View>
          <Pressable
            testID="btn-captcha-refresh"
            accessibilityRole="button"
            accessibilityLabel="کد جدید"
            aria-busy={isPending}
            disabled={isPending}
            onPress={refresh}
            style={[styles.frame, frame, { width: controlHeight.lg }]}
          >
            {isPending ? (
              <ActivityIndicator aria-hidden color={color.accentDefault} />
            ) : (
              <Icon name="refresh" size={22} color={color.textSecondary} />
            )}
          </Pressable>
        </View>
      </View>
      <Caption text={message} tone="danger" accessibilityRole="alert" testID="captcha-error" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  wrapping: { flexWrap: 'wrap' },
  // At least as wide as its placeholder. On a narrow phone, the picture wraps below it.
  answer: { flexGrow: 1, flexBasis: 168 },
  frame: { borderWidth: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: 120 },
  image: { width: '100%', height: '100%' },
});
