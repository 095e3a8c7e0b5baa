/*
 * Lists the team in the order received, at first only five members, with a button that switches
 * between the short and the full list. The rank is the place in that order, so `members` must
 * arrive already sorted.
 */
import { useState } from 'react';

import { AppButton, Card, type Tone } from '@/design';

import { digits } from '../rules';
import type { SellerPerformance } from './rules';
import { SellerRow } from './SellerRow';

const SHOWN_AT_FIRST = 5;
/**
 * Repeats after three rows: the fourth member, at place 3, gets the first tone again because 3 % 3
 * is 0.
 */
const ROW_TONES: Tone[] = ['success', 'info', 'accent'];

export function TeamWidget({ members }: { members: SellerPerformance[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Cut from the start of the list, so ranks and tones stay the same when it is expanded.
  const shown = isExpanded ? members : members.slice(0, SHOWN_AT_FIRST);
  return (
    <Card
      testID="widget-team"
      title="عملکرد فروشنده‌ها"
      subtitle="نرخ وصول فقط برای برنامه‌های بسته‌شده معنا دارد"
      isEmpty={members.length === 0}
    >
      {shown.map((member, place) => (
        <SellerRow key={place} member={member} rank={place + 1} tone={ROW_TONES[place % ROW_TONES.length]} />
      ))}
      {members.length > SHOWN_AT_FIRST && (
        <AppButton
          testID="btn-team-toggle"
          variant="secondary"
          title={isExpanded ? 'نمایش کمتر' : `نمایش همه ${digits(members.length)} فروشنده`}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </Card>
  );
}
