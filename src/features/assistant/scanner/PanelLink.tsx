import { appConfig } from '@/core/config';
import { openAddress } from '@/core/device/openAddress';
import { AppButton } from '@/design';

import { panelUrl } from './panelLinks';

interface PanelLinkProps {
  path: string | null;
  label: string;
  testID: string;
}

/** Opens a page of the web panel in the system's browser. Hidden if there is no valid address. */
export function PanelLink({ path, label, testID }: PanelLinkProps) {
  const address = panelUrl(appConfig.panelRoot, path);
  if (!address) return null;
  return (
    <AppButton title={label} variant="secondary" onPress={() => void openAddress(address)} testID={testID} />
  );
}
