/*
 * Puts related fields in a titled card and gives the group an accessible name.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card } from '@/design';

export function FieldGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View role="group" aria-label={title}>
      <Card title={title}>{children}</Card>
    </View>
  );
}
