/*
 * Shows a section's heading, announced as a header, with space above it.
 */
import { AppText, useTheme } from '@/design';

export function SectionHeading({ children }: { children: string }) {
  return (
    <AppText variant="heading4" accessibilityRole="header" style={{ marginTop: useTheme().space[2] }}>
      {children}
    </AppText>
  );
}
