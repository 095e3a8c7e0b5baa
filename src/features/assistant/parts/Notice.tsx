import { Caption, type CaptionProps } from '@/patterns';

/** A caption that a screen reader reads aloud when it appears. */
export function Notice(caption: CaptionProps) {
  return <Caption accessibilityLiveRegion="polite" {...caption} />;
}
