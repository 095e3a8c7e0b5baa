import { hidesDevOtp } from '@/core/config';

/** Carries the code that a non-production server hands out from the request to the screen that asks for it. */
let handedOver: string | null = null;

export function setDevOtp(code: string | null): void {
  handedOver = code;
}

export function takeDevOtp(): string | null {
  const code = handedOver;
  handedOver = null;
  return code;
}

/** Servers for trying things out answer a request for a code with the code itself. A demo never shows it. */
export function handedOutCode(answer: unknown, mobileNumber: string): string | null {
  const isCode = typeof answer === 'string' || typeof answer === 'number';
  return isCode && !hidesDevOtp(mobileNumber) ? String(answer) : null;
}
