import { StyleSheet, View } from 'react-native';

import { AppText, type Tone, toneColors, useTheme } from '@/design';

import { Code } from '../../kit';

interface FigureProps {
  label: string;
  text: string;
  tone?: Tone;
}

/** A figure under its caption; its sign stays in front of it. Three share a line that wraps, unless one is long. */
export function Figure({ label, text, tone = 'neutral' }: FigureProps) {
  const theme = useTheme();
  return (
    <View style={[styles.figure, { paddingEnd: theme.space[2] }]}>
      <AppText variant="caption" tone="muted">
        {label}
      </AppText>
      <Code variant="heading5" style={tone !== 'neutral' && { color: toneColors(theme, tone).fg }}>
        {text}
      </Code>
    </View>
  );
}

const styles = StyleSheet.create({ figure: { minWidth: '33%', alignItems: 'flex-start' } });
