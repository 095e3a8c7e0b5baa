import { View } from 'react-native';

import { ReleaseRow } from './ReleaseRow';
import type { ReleaseNote } from './rules';

/** A timeline of the published versions, the newest first. */
export function ReleaseNotesList({ notes }: { notes: ReleaseNote[] }) {
  return (
    <View>
      {notes.map((note, index) => (
        <ReleaseRow key={note.version} note={note} latest={index === 0} last={index === notes.length - 1} />
      ))}
    </View>
  );
}
