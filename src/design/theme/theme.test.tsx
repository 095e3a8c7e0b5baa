/*
 * Checks what a brand and a scheme change in a theme, which font face a weight gets, the neutral
 * fallback of `toneColors` and the order of styles in `AppText`. The theme cases compare plain
 * objects; the text cases render inside a real `ThemeProvider` and compare the flattened style.
 */
import { render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AppText } from './AppText';
import { createTheme, fontFamilyForWeight } from './theme';
import { ThemeProvider } from './ThemeProvider';
import { type Tone, toneColors } from './tones';

/**
 * The element must show exactly the word `متن`, because it is found by it. Flattening merges the
 * style array from left to right, so the result holds the values that win.
 */
function styleOf(element: ReactNode) {
  render(<ThemeProvider brand="korvanta">{element}</ThemeProvider>);
  return StyleSheet.flatten(screen.getByText('متن').props.style);
}

test('brand and scheme decide the colours, and nothing else', () => {
  const accents = (['korvanta', 'tiramo'] as const).flatMap(brand =>
    (['light', 'dark'] as const).map(scheme => {
      const { color, component } = createTheme(brand, scheme);
      return [
        component.buttonPrimaryBg,
        color.textLink,
        color.accentSubtle,
        color.bgCanvas,
        color.warning700,
      ];
    }),
  );
  // The rows are korvanta light, korvanta dark, tiramo light, tiramo dark. The warning colour in
  // the last column is the same in all four.
  expect(accents).toEqual([
    ['#4a2849', '#4a2849', '#ecdeed', '#f8fafc', '#b45309'],
    ['#4a2849', '#b57ab8', '#201221', '#020617', '#b45309'],
    ['#0f577c', '#0f577c', '#d9f3fd', '#f8fafc', '#b45309'],
    ['#0f577c', '#4abcf0', '#04202f', '#020617', '#b45309'],
  ]);
  expect(createTheme('tiramo', 'dark').text).toEqual(createTheme('korvanta').text);
});

// 301 lies just above the limit of Light. `bold` isn't a number, so it falls through to Regular.
test.each([
  [700, 'Bold'],
  ['600', 'Bold'],
  [550, 'Medium'],
  ['500', 'Medium'],
  [400, 'Regular'],
  [301, 'Regular'],
  [300, 'Light'],
  ['bold', 'Regular'],
])('weight %s is drawn in the %s face', (weight, face) => {
  expect(fontFamilyForWeight(weight)).toBe(`QandorSansFD-${face}`);
});

test('a tone outside the six is neutral', () => {
  const theme = createTheme('korvanta');
  const neutral = { fg: '#334155', bg: '#f1f5f9', border: '#cbd5e1' };
  expect(toneColors(theme)).toEqual(neutral);
  expect(toneColors(theme, 'primary' as Tone)).toEqual(neutral);
  expect(toneColors(createTheme('tiramo'), 'accent').border).toBe('#7fd3f6');
});

test('a text takes its style from the theme, and the caller can override it', () => {
  expect(styleOf(<AppText>متن</AppText>)).toEqual({
    fontFamily: 'QandorSansFD-Regular',
    fontSize: 16,
    lineHeight: 24,
    color: '#0f172a',
  });
  // The font and the line height still come from the `label` variant, while the caller's colour
  // beats the danger tone.
  expect(
    styleOf(
      <AppText variant="label" tone="danger" style={[{ color: 'teal' }, { fontSize: 9 }]}>
        متن
      </AppText>,
    ),
  ).toEqual({ fontFamily: 'QandorSansFD-Medium', fontSize: 9, lineHeight: 21, color: 'teal' });
});
