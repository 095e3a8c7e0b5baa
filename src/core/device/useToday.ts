import { focusManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import { toServerDate } from '../format/dates';

const today = () => toServerDate(new Date());

/** Today's date. It is checked at each render and each return to the app, since a screen may stay open overnight. */
export function useToday(): Date {
  return new Date(`${useSyncExternalStore(focusManager.subscribe, today, today)}T12:00:00`);
}
