import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from '@/design';

/** A number, a part's code or a mobile number: read left to right, wherever it stands. */
export function Code({ style, ...text }: ComponentProps<typeof AppText>) {
  return <AppText variant="label" {...text} style={[styles.code, style]} />;
}

const styles = StyleSheet.create({ code: { writingDirection: 'ltr' } });
