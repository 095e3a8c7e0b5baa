/*
 * Shows a few options side by side on a sunken track, exposed to screen readers as a list of tabs.
 * The parent holds the value: a press reports the segment's value, and the highlight moves when
 * the parent passes it back. All segments share the width equally.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { UnbrokenText } from '../display/UnbrokenText';

export interface SegmentOption<Value extends string> {
  /**
   * Has to be unique within the control, since it is the React key and the end of the test ID.
   */
  value: Value;
  label: string;
  /**
   * A function, because the colour depends on the selection: the accent colour for the selected
   * segment, the muted one for the others.
   */
  icon?: (color: string) => ReactNode;
}

interface SegmentedControlProps<Value extends string> {
  options: readonly SegmentOption<Value>[];
  value: Value;
  /**
   * Called on every press, also for the segment that is already selected.
   */
  onChange: (value: Value) => void;
  /** The selected segment gets a colour instead of a shadow. */
  tint?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function SegmentedControl<Value extends string>({
  options,
  value,
  onChange,
  tint = false,
  accessibilityLabel,
  testID,
}: SegmentedControlProps<Value>) {
  const { color, controlHeight, radius, shadow, space } = useTheme();
  // Applied to the selected segment only; the others stay transparent and show the track.
  const selectedSurface = tint
    ? { backgroundColor: color.accentSubtle }
    : { backgroundColor: color.bgSurface, boxShadow: shadow.sm };
  return (
    <View
      accessibilityRole="tablist"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[
        styles.track,
        {
          padding: space[1],
          gap: space[1],
          borderRadius: radius.lg,
          backgroundColor: color.bgSurfaceSunken,
        },
      ]}
    >
      {options.map(({ value: segment, label, icon }) => {
        // The option's value is renamed to `segment` so that it doesn't hide the group's `value`,
        // which is needed here.
        const selected = segment === value;
        return (
          <Pressable
            key={segment}
            accessibilityRole="tab"
            aria-selected={selected}
            onPress={() => onChange(segment)}
            testID={testID && `${testID}-${segment}`}
            style={[
              styles.segment,
              {
                minHeight: controlHeight.md,
                paddingHorizontal: space[1],
                gap: space[1],
                borderRadius: radius.md,
              },
              selected && selectedSurface,
            ]}
          >
            {icon?.(selected ? color.accentDefault : color.textMuted)}
            <UnbrokenText variant="label" tone={selected ? 'accent' : 'muted'} style={styles.label}>
              {label}
            </UnbrokenText>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * `flex: 1` gives segments equal shares whatever their labels, and `minWidth: 0` lets one get
 * narrower than its content.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row' },
  segment: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
});
