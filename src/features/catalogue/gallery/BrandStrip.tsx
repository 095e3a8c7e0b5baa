/*
 * Draws a scrollable strip of brand logos that behaves as a radio group whose choice can be taken
 * back. The parent owns the selection: each tile compares its key with the value prop and reports
 * presses through onChange, so nothing changes on screen until the parent passes a new value.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/design';
import { ScrollRow } from '@/patterns';

import type { BrandChoice } from '../rules';
import { BrandLogo } from './BrandLogo';

interface BrandStripProps {
  choices: readonly BrandChoice[];
  /** The key of the chosen brand. */
  value: string | null;
  onChange: (key: string | null) => void;
}

/** The seller's brands. Pressing the chosen one again clears the choice. */
export function BrandStrip({ choices, value, onChange }: BrandStripProps) {
  const { color, radius } = useTheme();

  // The chosen state is tested first, so a chosen tile keeps its accent background even while it
  // is pressed.
  function background(isChosen: boolean, isPressed: boolean): string {
    if (isChosen) return color.accentSubtle;
    return isPressed ? color.bgSurfaceSunken : color.bgSurface;
  }

  return (
    <ScrollRow accessibilityRole="radiogroup" accessibilityLabel="برند" testID="catalog-brands">
      {choices.map(({ key, title, logoPath }) => {
        // A null value equals no key, so no tile is checked then. With value "a", pressing tile
        // "a" sends null and pressing tile "b" sends "b".
        const isChosen = key === value;
        return (
          <Pressable
            key={key}
            accessibilityRole="radio"
            accessibilityLabel={title}
            aria-checked={isChosen}
            onPress={() => onChange(isChosen ? null : key)}
            testID={`catalog-brands-${key}`}
            style={({ pressed }) => [
              styles.tile,
              {
                borderColor: isChosen ? color.accentDefault : color.borderDefault,
                borderRadius: radius.md,
                backgroundColor: background(isChosen, pressed),
              },
            ]}
          >
            <BrandLogo path={logoPath} title={title} />
          </Pressable>
        );
      })}
    </ScrollRow>
  );
}

/**
 * The border is 2 wide in both states and only its colour changes, so choosing a tile doesn't
 * shift its logo.
 */
const styles = StyleSheet.create({
  tile: { width: 136, height: 64, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
});
