/*
 * Draws one sub-record as a headline with up to three muted summary lines, followed by an edit and
 * a delete button. It keeps no state: the texts come from the spec and the row, and the buttons
 * only report to the parent, which opens the sheets.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { SquareButton } from '@/patterns';

import type { PersonnelRecord } from '../rules';
import type { SubRecordSpec } from '../schema/subRecords';
import { headlineOf, summaryOf } from './rowTexts';

interface SubRecordRowProps {
  spec: SubRecordSpec;
  row: PersonnelRecord;
  onEdit: () => void;
  onDelete: () => void;
  /**
   * Also the stem for the buttons: `x` gives `x-edit` and `x-delete`.
   */
  testID: string;
}

/**
 * The summary lines serve as their own keys. That works because each line starts with its field's
 * label, and labels have to differ within a spec for it to stay so.
 */
export function SubRecordRow({ spec, row, onEdit, onDelete, testID }: SubRecordRowProps) {
  const { color, space } = useTheme();
  return (
    <View testID={testID} style={[styles.row, { paddingTop: space[3], borderTopColor: color.borderSubtle }]}>
      <View style={styles.texts}>
        <AppText variant="label" numberOfLines={2}>
          {headlineOf(spec, row)}
        </AppText>
        {summaryOf(spec, row).map(line => (
          <AppText key={line} variant="caption" tone="muted" numberOfLines={2}>
            {line}
          </AppText>
        ))}
      </View>
      <SquareButton
        testID={`${testID}-edit`}
        icon="pencil-outline"
        label={`ویرایش ${spec.singular}`}
        onPress={onEdit}
      />
      <SquareButton
        isDanger
        testID={`${testID}-delete`}
        endsRow
        icon="trash-can-outline"
        label={`حذف ${spec.singular}`}
        onPress={onDelete}
      />
    </View>
  );
}

/**
 * The texts take all the width that the two buttons leave, so long ones wrap instead of pushing
 * the buttons out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1 },
  texts: { flex: 1 },
});
