/** On the phone the faces are built into the app (see `app.config.ts`): nothing waits for them. */
export function useAppFonts(): boolean {
  return true;
}
