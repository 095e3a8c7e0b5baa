import { hidesDevOtp } from '@/core/config';

/** Keeps the code from a test server's answer for the screen where the user enters it. */
let handedOver: string | null = null;

export function setDevOtp(code: string | null): void {
  handedOver = code;
}

export function takeDevOtp(): string | null {
  const code = handedOver;
  handedOver = null;
  return code;
}

/** A test server answers the request for a code with the code itself. It's never shown for the demo's number. */
export function handedOutCode(answer: unknown, mobileNumber: string): string | null {
  const isCode = typeof answer === 'string' || typeof answer === 'number';
  return isCode && !hidesDevOtp(mobileNumber) ? String(answer) : null;
}
