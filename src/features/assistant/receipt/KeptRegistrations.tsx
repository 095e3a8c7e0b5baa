import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useState } from 'react';

import type { ConfirmDoubts } from '../conversation/useProposals';
import type { ActionProposal, AssistantActionResult } from '../payloads';
import type { ReceiptForm, ReceiptQuestion } from './receiptForm';

export type RegistrationStep =
  | { phase: 'editing'; error?: string }
  | { phase: 'question'; question: ReceiptQuestion }
  /** If there is a result, the receipt is registered. */
  | { phase: 'confirm'; proposal: ActionProposal; result?: AssistantActionResult }
  | { phase: 'blocked'; error: string };

export interface Registration {
  form: ReceiptForm;
  answers: Partial<Record<ReceiptQuestion['field'], string>>;
  step: RegistrationStep;
  /** The proposals whose confirmation wasn't answered: the payment may have been registered. */
  doubts: ConfirmDoubts;
}

type KeptRegistrations = Readonly<Record<string, Registration | undefined>>;

const KeptRegistrationsContext = createContext<
  [KeptRegistrations, Dispatch<SetStateAction<KeptRegistrations>>]
>([{}, () => {}]);

/** Keeps the state of cards that the list has unmounted: a registered receipt must not show its form again. */
export function RegistrationKeeper({ children }: { children: ReactNode }) {
  return (
    <KeptRegistrationsContext value={useState<KeptRegistrations>({})}>{children}</KeptRegistrationsContext>
  );
}

export function useKeptRegistration(id: string, fresh: Registration) {
  const [all, setAll] = use(KeptRegistrationsContext);
  const change = (next: (last: Registration) => Partial<Registration>) =>
    setAll(({ [id]: last = fresh, ...others }) => ({ ...others, [id]: { ...last, ...next(last) } }));
  return [all[id] ?? fresh, change] as const;
}
