import { View } from 'react-native';

import { isolateCode } from '@/core/format/digits';
import { formatMoney } from '@/core/format/money';
import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { ClearFiltersLink, CountLine, Row } from '@/patterns';

interface ListCaptionProps {
  kind: ItemKind;
  total: number;
  search: string | null;
  /** Only given while filters are set. */
  onClearFilters?: () => void;
}

/** The number of items, the search, and a link to clear the filters. */
export function ListCaption({ kind, total, search, onClearFilters }: ListCaptionProps) {
  const count = `${formatMoney(total)} ${ITEM_KINDS[kind].noun}`;
  return (
    <View>
      <CountLine
        testID="products-count"
        text={search === null ? count : `${count} برای «${isolateCode(search)}»`}
      />
      {onClearFilters && (
        <Row>
          <ClearFiltersLink onPress={onClearFilters} />
        </Row>
      )}
    </View>
  );
}
