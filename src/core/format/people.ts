/*
 * Derives the texts that stand for a person: a display name, initials, and the business part of a
 * profile title. Blank names are dropped first, so the fallbacks apply to them as well.
 */
import { textOf } from '../server/records';
import { toPersianDigits } from './digits';

interface Person {
  firstName?: string | null;
  lastName?: string | null;
  mobileNumber?: string | null;
}

type MaybePerson = Person | null | undefined;

export function displayName(person: MaybePerson): string {
  return namesOf(person).join(' ') || (person?.mobileNumber ? toPersianDigits(person.mobileNumber) : 'کاربر');
}

/**
 * `Array.from` splits by code points, so a first character outside the basic plane isn't cut in
 * half.
 */
export function initials(person: MaybePerson): string {
  return (
    namesOf(person)
      .map(name => Array.from(name)[0])
      .join(' ') || '؟'
  );
}

/** A profile's title is "business - person" or "person - business". This is the part that `shownName` doesn't show. */
export function businessLine(title: string | null | undefined, shownName: string): string {
  const [left, ...rest] = textOf(title).split(' - ');
  const business = left.trim();
  // For "A - B - C", a shown name of "A" gives "B - C", and any other name gives "A". Differences
  // in spacing don't count.
  return business && collapse(business) !== collapse(shownName) ? business : rest.join(' - ').trim();
}

function namesOf(person: MaybePerson): string[] {
  return [person?.firstName, person?.lastName].map(name => textOf(name).trim()).filter(name => name !== '');
}

function collapse(text: string): string {
  return text.replace(/\s+/g, ' ').trim();
}
