/** The phone's layout direction is set by the build. */
export function applyDocumentDirection(): void {}
