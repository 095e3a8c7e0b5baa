import { Caption, type CaptionProps } from '@/patterns';

/** A caption that a screen reader announces when it comes. */
export function Notice(caption: CaptionProps) {
  return <Caption accessibilityLiveRegion="polite" {...caption} />;
}
