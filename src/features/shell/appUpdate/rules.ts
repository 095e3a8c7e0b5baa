import { arrayOf } from '@/core/server/lists';
import type { GlyphName, Tone } from '@/design';

export type ReleaseKind = 'feature' | 'improvement' | 'bugfix' | 'other';

export interface ReleaseItem {
  kind: ReleaseKind;
  text: string;
}

export interface ReleaseNote {
  version: string;
  publishedAt?: string;
  items: ReleaseItem[];
}

/** The versions that the platform still supports, and where to get the newest one. */
export interface AppVersionInfo {
  latestVersion?: string;
  minSupportedVersion?: string;
  /** Versions that have to be updated, whatever `minSupportedVersion` says. */
  forceUpdateVersions?: string[];
  downloadUrl?: string | null;
  storeUrl?: string | null;
  /** Newest first. */
  releaseNotes: ReleaseNote[];
}

export type UpdateDecision = { kind: 'none' } | { kind: 'forced' | 'optional'; info: AppVersionInfo };

/** The kinds that the server sends. Anything else counts as "other". */
const RELEASE_KINDS: readonly unknown[] = ['feature', 'improvement', 'bugfix'];

export interface KindLook {
  kind: ReleaseKind;
  badge: string;
  section: string;
  icon: GlyphName;
  tone: Tone;
}

export const KIND_LOOKS: readonly KindLook[] = [
  {
    kind: 'feature',
    badge: 'امکان جدید',
    section: 'امکانات جدید',
    icon: 'plus-circle-outline',
    tone: 'success',
  },
  { kind: 'improvement', badge: 'بهبود', section: 'بهبودها', icon: 'trending-up', tone: 'info' },
  { kind: 'bugfix', badge: 'رفع مشکل', section: 'رفع مشکلات', icon: 'wrench-outline', tone: 'warning' },
  { kind: 'other', badge: 'سایر', section: 'سایر تغییرات', icon: 'information-outline', tone: 'neutral' },
];

type WireNote = Partial<Omit<ReleaseNote, 'items'>> & { items?: unknown[] | null };
export type WireVersionInfo = Omit<AppVersionInfo, 'releaseNotes'> & {
  releaseNotes?: (WireNote | null)[] | null;
};

export function readAppVersionInfo(answer: WireVersionInfo): AppVersionInfo {
  return {
    ...answer,
    releaseNotes: arrayOf(answer.releaseNotes).map(note => ({
      ...note,
      version: note.version ?? '',
      items: (note.items ?? []).map(readReleaseItem),
    })),
  };
}

export function readReleaseItem(item: unknown): ReleaseItem {
  if (typeof item === 'string') return { kind: 'other', text: item };
  const { kind, text } = (item ?? {}) as Partial<Record<keyof ReleaseItem, unknown>>;
  return {
    kind: RELEASE_KINDS.includes(kind) ? (kind as ReleaseKind) : 'other',
    text: typeof text === 'string' ? text : '',
  };
}

/** Null if one of the texts isn't a version of three numbers. */
export function compareSemver(a: unknown, b: unknown): -1 | 0 | 1 | null {
  const [left, right] = [versionParts(a), versionParts(b)];
  if (!left || !right) return null;
  const difference = left.map((part, index) => part - right[index]).find(part => part !== 0) ?? 0;
  return Math.sign(difference) as -1 | 0 | 1;
}

function versionParts(version: unknown): number[] | null {
  const parts = typeof version === 'string' ? /^(\d+)\.(\d+)\.(\d+)$/.exec(version.trim()) : null;
  return parts && parts.slice(1).map(Number);
}

export function decideUpdate(installed: string, info: AppVersionInfo): UpdateDecision {
  const isBanned = info.forceUpdateVersions?.includes(installed) ?? false;
  if (isBanned || compareSemver(installed, info.minSupportedVersion) === -1) return { kind: 'forced', info };
  return compareSemver(installed, info.latestVersion) === -1 ? { kind: 'optional', info } : { kind: 'none' };
}

/** The changes of the installed version, unless the user has seen them. `seen` is undefined until it has been read. */
export function whatsNewFor(
  seen: string | null | undefined,
  installed: string,
  notes: readonly ReleaseNote[],
): ReleaseItem[] | null {
  if (seen === undefined) return null;
  if (seen !== null && compareSemver(seen, installed) !== -1) return null;
  const items = notes.find(({ version }) => version === installed)?.items ?? [];
  return items.length > 0 ? items : null;
}

/** The address of the new version; empty if the platform sent none. */
export function updateAddress({ downloadUrl, storeUrl }: AppVersionInfo): string {
  return downloadUrl || storeUrl || '';
}
