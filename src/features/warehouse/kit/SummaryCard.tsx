/*
 * Shows a card with a title and its badges, then facts whose values can be copied, then any
 * further content. Entries with nothing to show are dropped here, so callers can pass optional
 * fields of a record without checking them first. Labels serve as React keys, so they must differ
 * among the badges and among the rows.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, Badge, Card, type Tone, useTheme } from '@/design';
import { Copyable, FactRow, Row } from '@/patterns';

export interface SummaryBadge {
  label: string | null | undefined;
  tone?: Tone;
}

interface SummaryRow {
  label: string;
  /**
   * An empty text leaves the row out just as null does, but the text "0" is kept.
   */
  value: string | null | undefined;
}

interface SummaryCardProps {
  title: string;
  /** A badge without a label isn't shown. `condition && {…}` leaves a badge out. */
  badges?: readonly (SummaryBadge | false)[];
  /** A row without a value isn't shown. */
  rows: readonly SummaryRow[];
  children?: ReactNode;
  testID?: string;
}

export function SummaryCard({ title, badges = [], rows, children, testID }: SummaryCardProps) {
  const { space } = useTheme();
  return (
    <Card testID={testID}>
      <Row canWrap>
        <AppText variant="heading4" accessibilityRole="header">
          {title}
        </AppText>
        {badges.map(
          badge =>
            badge && !!badge.label && <Badge key={badge.label} label={badge.label} tone={badge.tone} />,
        )}
      </Row>
      <View style={{ gap: space[2] }}>
        {rows
          .filter(({ value }) => value)
          .map(({ label, value }) => (
            <FactRow key={label} label={label} value={<Copyable>{value ?? ''}</Copyable>} />
          ))}
      </View>
      {children}
    </Card>
  );
}
