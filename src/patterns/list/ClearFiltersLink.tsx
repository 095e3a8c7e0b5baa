import { TextLink } from '../controls/TextLink';

interface ClearFiltersLinkProps {
  onPress: () => void;
  /** Where it is spoken otherwise than it is written. */
  accessibilityLabel?: string;
  testID?: string;
}

export function ClearFiltersLink({ testID = 'btn-clear-filters', ...link }: ClearFiltersLinkProps) {
  return <TextLink {...link} label="پاک کردن فیلترها" testID={testID} />;
}
