const UNICODE_EXTENSION = /-u(?:-[a-z\d]{2,8})+/;
const NUMBERING_KEYWORD = /-nu((?:-[a-z\d]{3,8})*)(?=-|$)/;

/**
 * A locale tag with a numbering system: the given one, else the tag's own, else Latin digits. It is built as text,
 * because the phone's JavaScript engine has no `Intl.Locale`.
 */
export function resolveNumberingLocale(locale?: string, numberingSystem?: string): string {
  const platform = new Intl.NumberFormat(locale, { numberingSystem }).resolvedOptions();
  const [tag] = Intl.getCanonicalLocales(locale ?? platform.locale);
  const [publicTag, ...privateUse] = tag.split(/(?=-x-)/);

  const extension = publicTag.match(UNICODE_EXTENSION)?.[0] ?? '';
  const ownSystem = extension.match(NUMBERING_KEYWORD)?.[1].slice(1);
  const otherKeywords = extension.replace(NUMBERING_KEYWORD, '') || '-u';
  const numbered = `${otherKeywords}-nu-${numberingSystem ?? (ownSystem || 'latn')}`;

  const withoutExtension = publicTag.replace(extension, '');
  return Intl.getCanonicalLocales([withoutExtension + numbered, ...privateUse].join(''))[0];
}
