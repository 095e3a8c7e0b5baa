/*
 * Draws one kind of instrument as a heading with a row count, followed by a card for each record.
 * A card shows the cells that the server's columns describe and then the pictures.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { cellsOf } from '@/core/server/columns';
import { AppText, Card, useTheme } from '@/design';
import { KeyValues } from '@/patterns';

import {
  attachedImagesOf,
  imagesOf,
  INSTRUMENT_ID_FIELD,
  type InstrumentList,
  type ReceiptPictures,
} from '../instruments';
import { Thumbnails } from './Thumbnails';

interface InstrumentSectionProps {
  receiptId: string;
  list: InstrumentList;
  pictures: ReceiptPictures;
}

/**
 * Has no text for an empty list: it would show a heading with a count of zero, so
 * `ReceiptInstruments` passes only lists with rows.
 */
export function InstrumentSection({ receiptId, list, pictures }: InstrumentSectionProps) {
  const { space } = useTheme();
  // `key` also selects the id field, e.g. "cheque" reads `chequeId`, which finds the attached
  // pictures of a record. Those follow the pictures named in the record itself, and a picture
  // present in both sources appears twice.
  const { key, title, columns, rows } = list;
  return (
    <View testID={`receipt-instruments-${key}`} style={{ gap: space[2] }}>
      <View style={styles.heading}>
        <AppText variant="heading5" accessibilityRole="header">
          {title}
        </AppText>
        <AppText variant="caption" tone="muted">
          {`${toPersianDigits(rows.length)} ردیف`}
        </AppText>
      </View>
      {rows.map((row, place) => (
        <Card key={place}>
          <KeyValues rows={cellsOf(row, columns)} />
          <Thumbnails
            paths={[
              ...imagesOf(row),
              ...attachedImagesOf(receiptId, row[INSTRUMENT_ID_FIELD[key]], pictures),
            ]}
          />
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
