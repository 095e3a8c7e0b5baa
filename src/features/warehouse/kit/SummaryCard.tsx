import type { ReactNode } from 'react';

import { AppText, Badge, Card, type Tone } from '@/design';
import { FactRows, Row } from '@/patterns';

import { Code } from './Code';

export interface SummaryBadge {
  label: string | null | undefined;
  tone?: Tone;
}

interface SummaryRow {
  label: string;
  value: string | null | undefined;
  ltr?: boolean;
}

interface SummaryCardProps {
  title: string;
  /** One without a label is left out, and so is `condition && {…}`. */
  badges?: readonly (SummaryBadge | false)[];
  /** One without a value is left out. */
  rows: readonly SummaryRow[];
  children?: ReactNode;
  testID?: string;
}

export function SummaryCard({ title, badges = [], rows, children, testID }: SummaryCardProps) {
  const facts = rows.map(({ label, value, ltr }) => {
    const Value = ltr ? Code : AppText;
    return (
      !!value && {
        label,
        value: (
          <Value variant="label" selectable>
            {value}
          </Value>
        ),
      }
    );
  });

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
      <FactRows facts={facts} />
      {children}
    </Card>
  );
}
