/** On the phone, the fonts are part of the app (see `app.config.ts`). */
export function useAppFonts(): boolean {
  return true;
}
