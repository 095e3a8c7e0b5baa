/*
 * Draws the link for clearing filters and leaves the clearing to onPress.
 */
import { TextLink } from '@/patterns';

export function ClearFiltersLink({ onPress }: { onPress: () => void }) {
  return <TextLink testID="btn-clear-filters" label="پاک کردن فیلترها" onPress={onPress} />;
}
