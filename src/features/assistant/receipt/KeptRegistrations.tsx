import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useState } from 'react';

import type { ConfirmDoubts } from '../conversation/useProposals';
import type { ActionProposal, AssistantActionResult } from '../payloads';
import type { ReceiptForm, ReceiptQuestion } from './receiptForm';

export type RegistrationStep =
  | { phase: 'editing'; error?: string }
  | { phase: 'question'; question: ReceiptQuestion }
  /** With its result, it is registered. */
  | { phase: 'confirm'; proposal: ActionProposal; result?: AssistantActionResult }
  | { phase: 'blocked'; error: string };

export interface Registration {
  form: ReceiptForm;
  answers: Partial<Record<ReceiptQuestion['field'], string>>;
  step: RegistrationStep;
  /** The proposals whose confirmation has got no answer: the payment may be registered all the same. */
  doubts: ConfirmDoubts;
}

type KeptRegistrations = Readonly<Record<string, Registration | undefined>>;

const KeptRegistrationsContext = createContext<
  [KeptRegistrations, Dispatch<SetStateAction<KeptRegistrations>>]
>([{}, () => {}]);

/** Outlives a conversation's cards: its list lets go of old messages, and what is registered must not return as a form. */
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
