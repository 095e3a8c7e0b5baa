/*
 * Computes the sample late penalty, shared by the debts and receivables answers.
 */
import type { OpenItem } from '@/features/sampleBusiness/living/openItems';

/** Percent per month. */
export const PENALTY_RATE = 1.5;

/**
 * 1,000,000 that is 10 days late gives 5,000; items not yet due give 0.
 */
export function penaltyOf({ amount, overdueDays }: OpenItem): number {
  return Math.round((amount * PENALTY_RATE * Math.max(overdueDays, 0)) / 100 / 30);
}
