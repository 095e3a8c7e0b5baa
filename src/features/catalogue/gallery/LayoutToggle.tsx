/*
 * Switches between the grid and the list layout with two icon buttons that act as a radio group.
 * The current layout comes from the parent, and a press only reports the new one, so this
 * component neither stores nor remembers it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { CatalogLayout } from './catalogLayout';

/**
 * The const assertion keeps the values and icon names as literal types. As plain strings, the
 * values wouldn't fit the layout type that onChange expects.
 */
const LAYOUTS = [
  { value: 'grid', icon: 'view-grid-outline', label: 'نمای کارتی' },
  { value: 'list', icon: 'view-list-outline', label: 'نمای فهرستی' },
] as const;
/**
 * Side of the visible square. The hitSlop adds space[1] on each side for touches: if that were 4,
 * the touch area would be 36 + 4 + 4 = 44.
 */
const BUTTON = 36;

interface LayoutToggleProps {
  layout: CatalogLayout;
  onChange: (layout: CatalogLayout) => void;
}

export function LayoutToggle({ layout, onChange }: LayoutToggleProps) {
  const { color, iconSize, radius, space } = useTheme();
  return (
    <View accessibilityRole="radiogroup" testID="catalog-layout" style={[styles.row, { gap: space[1] }]}>
      {LAYOUTS.map(({ value, icon, label }) => {
        // The chosen button is filled with the accent colour, so its icon has to switch to the
        // colour meant for text on accent.
        const isChosen = value === layout;
        return (
          <Pressable
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={label}
            aria-checked={isChosen}
            hitSlop={space[1]}
            onPress={() => onChange(value)}
            testID={`catalog-layout-${value}`}
            style={[
              styles.button,
              {
                borderColor: isChosen ? color.accentDefault : color.borderSubtle,
                borderRadius: radius.md,
                backgroundColor: isChosen ? color.accentDefault : color.bgSurface,
              },
            ]}
          >
            <Icon
              name={icon}
              size={iconSize.md}
              color={isChosen ? color.textOnAccent : color.textSecondary}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { width: BUTTON, height: BUTTON, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
