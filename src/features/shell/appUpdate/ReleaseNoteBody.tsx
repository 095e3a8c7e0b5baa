/*
 * Puts a note's badges above its full list of changes; without `onPress` and `active`, the badges
 * here don't filter anything.
 */
import { View } from 'react-native';

import { useTheme } from '@/design';

import { KindBadges } from './KindBadges';
import { ReleaseDetails } from './ReleaseDetails';
import type { ReleaseNote } from './rules';

export function ReleaseNoteBody({ note }: { note: ReleaseNote }) {
  const { space } = useTheme();
  return (
    <View style={{ gap: space[3] }}>
      <KindBadges note={note} />
      <ReleaseDetails items={note.items} />
    </View>
  );
}
