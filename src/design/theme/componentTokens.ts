/*
 * Assigns the colour roles of one brand and scheme to the parts of each kind of component, such as
 * a button's border or a field's background. The colours come from the argument, so they can
 * differ by brand and scheme. Radii and shadows come from the shared `scales` and font weights are
 * fixed here, so these are the same in each theme. `schemeTokens` calls it for each scheme, and
 * components read the result as `component` of the theme.
 */
import type { ColorTokens } from './colorRoles';
import { scales } from './scales';

const { radius, shadow } = scales;

/** The colours, radii and shadows of each kind of component. */
export function componentTokens(color: ColorTokens) {
  // Several keys can share one role: the danger button's text and its hover border are both
  // `statusDangerText`, so a change of that role moves both. To change one component alone, point
  // its key to another role here.
  return {
    badgeFontWeight: 500,
    badgeRadius: radius.md,

    buttonFontWeight: 500,
    buttonRadius: radius.md,
    buttonFocusRing: color.focusRing,
    buttonPrimaryBg: color.accentDefault,
    buttonPrimaryHoverBg: color.accentHover,
    buttonPrimaryActiveBg: color.accentActive,
    buttonPrimaryFg: color.textOnAccent,
    buttonSecondaryBg: color.bgSurface,
    buttonSecondaryBorder: color.borderDefault,
    buttonSecondaryFg: color.textPrimary,
    buttonSecondaryHoverBg: color.bgSurfaceSunken,
    buttonDangerBg: color.statusDangerBg,
    buttonDangerBorder: color.statusDangerBorder,
    buttonDangerFg: color.statusDangerText,
    buttonDangerHoverBorder: color.statusDangerText,
    buttonDisabledBg: color.actionDisabledBg,
    buttonDisabledBorder: color.actionDisabledBorder,
    buttonDisabledFg: color.actionDisabledFg,

    cardRadius: radius.lg,
    cardShadow: shadow.sm,

    checkboxRadius: radius.sm,

    datagridHeaderFontWeight: 600,
    datagridRadius: radius.md,
    datagridRowHoverBg: color.bgSurfaceSunken,
    datagridRowSelectedBg: color.accentSubtle,

    dialogRadius: radius.lg,
    dialogShadow: shadow.xl,

    fieldRadius: radius.md,
    fieldBg: color.bgSurface,
    fieldBorder: color.borderDefault,
    fieldHoverBorder: color.borderStrong,
    fieldFocusBorder: color.focusRing,
    fieldErrorBorder: color.statusDangerBorder,
    fieldDisabledBg: color.bgSurfaceSunken,

    listboxRadius: radius.lg,
    listboxShadow: shadow.lg,

    menuRadius: radius.md,
    menuShadow: shadow.lg,
    menuItemRadius: radius.sm,

    navigationItemHoverBg: color.bgSurfaceSunken,
    navigationItemSelectedBg: color.accentSubtle,
    navigationItemSelectedColor: color.textPrimary,

    popoverRadius: radius.md,
    popoverShadow: shadow.lg,

    tabFontWeight: 500,
    tabRadius: radius.md,
    tabHoverBg: color.bgSurfaceSunken,
    tabHoverFg: color.textPrimary,
    tabSelectedAccent: color.accentDefault,
    tabSelectedFg: color.textPrimary,

    toastRadius: radius.lg,
    toastShadow: shadow.lg,

    tooltipRadius: radius.sm,
    tooltipShadow: shadow.md,
  } as const;
}
