import type { ReactNode } from 'react';

import { createDeviceChoice } from '@/core/device/deviceChoice';
import type { AmountDisplayMode } from '@/core/format/money';
import { AmountDisplayContext } from '@/design';

const amountDisplay = createDeviceChoice<AmountDisplayMode>('amountDisplay', {
  read: text => (text === 'exact' ? 'exact' : 'compact'),
  write: mode => mode,
});

export const useAmountDisplayStored = amountDisplay.useValue;
export const setAmountDisplay = amountDisplay.set;

/** All amounts in the app use the mode that the user has chosen in the settings. */
export function AmountDisplayProvider({ children }: { children: ReactNode }) {
  return <AmountDisplayContext value={useAmountDisplayStored()}>{children}</AmountDisplayContext>;
}
