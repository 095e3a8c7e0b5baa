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
