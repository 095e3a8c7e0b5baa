interface CollectionWarehouseEntry {
  name: string;
  state: string | null;
}

/** Reads a text such as "انبار مرکزی (جمع آوری)، انبار کرج (ارسال)". */
export function parseCollectionWarehouses(text: string | null | undefined): CollectionWarehouseEntry[] {
  return (text ?? '')
    .split('،')
    .map(entry => entry.trim())
    .filter(Boolean)
    .map(entry => {
      const [, name = entry, state = ''] = /^(.*\S)\s*\(([^()]*)\)$/.exec(entry) ?? [];
      return { name, state: state.trim() || null };
    });
}

/** The server spells the word in several ways. */
export function isCollecting(state: string | null): boolean {
  return /جمع[\s\u200c]*آوری/.test(state ?? '');
}
