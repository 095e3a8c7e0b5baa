/*
 * Lists a counterparty's roles in one card, with the number of visible ones in the subtitle.
 */
import { Card } from '@/design';

import { countOf } from '../display';
import type { CounterpartyRole } from '../records';
import { RoleItem } from './RoleItem';

export function CounterpartyRolesCard({ roles }: { roles: readonly CounterpartyRole[] }) {
  // Hidden roles are still listed below: with three roles of which two are visible, the subtitle
  // counts 2 above three items.
  const activeCount = roles.filter(({ isVisible }) => isVisible).length;
  return (
    <Card testID="counterparty-roles" title="بُعدهای طرف مقابل" subtitle={`${countOf(activeCount)} بعد فعال`}>
      {roles.map(role => (
        <RoleItem key={role.role} role={role} />
      ))}
    </Card>
  );
}
