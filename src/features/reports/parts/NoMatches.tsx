/*
 * Tells the user that the search or filters matched nothing, and puts a link for clearing them
 * right below the message.
 */
import { EmptyState } from '@/design';
import { ClearFiltersLink } from '@/patterns';

interface NoMatchesProps {
  title: string;
  onClear: () => void;
  testID: string;
}

export function NoMatches({ title, onClear, testID }: NoMatchesProps) {
  return (
    <>
      <EmptyState testID={testID} title={title} description="عبارت جستجو یا فیلترها را تغییر دهید." />
      <ClearFiltersLink onPress={onClear} />
    </>
  );
}
