/*
 * Tells whether the phone's layout runs from right to left.
 */
import { I18nManager } from 'react-native';

export function isLayoutRightToLeft(): boolean {
  return I18nManager.isRTL;
}
