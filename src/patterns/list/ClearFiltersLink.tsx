import { TextLink } from '../controls/TextLink';

interface ClearFiltersLinkProps {
  onPress: () => void;
  /** What a screen reader says, if it differs from the text. */
  accessibilityLabel?: string;
  testID?: string;
}

export function ClearFiltersLink({ testID = 'btn-clear-filters', ...link }: ClearFiltersLinkProps) {
  return <TextLink {...link} label="پاک کردن فیلترها" testID={testID} />;
}
