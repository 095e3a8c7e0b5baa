/*
 * Builds the theme of one brand and scheme and hands it down through a React context, around the
 * wrapper for the reading direction. `useTheme` reads that context. Its default is null, so a
 * component outside a provider throws at its first render instead of drawing without colours.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';

import { ReadingDirection } from './ReadingDirection';
import { createTheme, type Theme } from './theme';
import type { BrandKey, SchemeKey } from './tokens';

const ThemeContext = createContext<Theme | null>(null);

interface ThemeProviderProps {
  brand: BrandKey;
  scheme?: SchemeKey;
  children: ReactNode;
}

export function ThemeProvider({ brand, scheme = 'light', children }: ThemeProviderProps) {
  // Components rely on getting the same object until the brand or the scheme changes.
  const theme = useMemo(() => createTheme(brand, scheme), [brand, scheme]);
  return (
    <ThemeContext value={theme}>
      <ReadingDirection>{children}</ReadingDirection>
    </ThemeContext>
  );
}

export function useTheme(): Theme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme must be used inside <ThemeProvider>');
  return theme;
}
