/*
 * Writes a theme's colours to an element as inline CSS variables and takes them away again. For
 * each of three roles a table maps variable names to functions that derive their values from one
 * base colour. `applyTheme` finds the base colours and runs the tables, and `removeTheme` uses the
 * same tables to know what to delete. Applying a theme doesn't clear an earlier one, so call
 * `removeTheme` between two themes, or a role missing from the second keeps the first one's
 * colours.
 */
import { ENV_DEFAULT_THEME, type ThemeSetting } from '@/config/settings'
import { adjustToShade, adjustToTint, darken, isColour, isLight, lighten, withOpacity } from './colours'
import { findThemeColour, type ThemeRole } from './themeKeys'

type ColourVariables = Record<string, (colour: string) => string>

const same = (colour: string) => colour

/**
 * The amounts are added to the lightness, which stops at 1. For #606060, 0.6 gives 96 + 153 = 249
 * per channel, or #f9f9f9; a base with a lightness of 0.4 or more becomes white.
 */
const primaryVariables: ColourVariables = {
  '--color-primary': same,
  '--color-primary-darker': colour => darken(0.2, colour),
  '--color-primary-light': colour => lighten(0.3, colour),
  '--color-primary-lighter': colour => lighten(0.5, colour),
  '--color-primary-ultralight': colour => lighten(0.55, colour),
  '--color-primary-lightest': colour => lighten(0.6, colour),
  '--color-primary-shade': adjustToShade,
  '--color-primary-tint': adjustToTint,
  '--default-shadow': colour => `0 2px 4px ${withOpacity(0.24, lighten(0.3, colour))}`,
  '--default-background-color': colour => lighten(0.6, colour),
}
const secondaryVariables: ColourVariables = {
  '--color-secondary': same,
  '--color-secondary-shade': adjustToShade,
  '--color-secondary-tint': adjustToTint,
}
const tertiaryVariables: ColourVariables = {
  '--color-tertiary': same,
  '--color-tertiary-shade': adjustToShade,
  '--color-tertiary-tint': adjustToTint,
  '--color-tertiary-light': colour => lighten(0.3, colour),
}
const CONTRAST_TEXT = '--color-tertiary-contrast-text'

function write(element: HTMLElement, variables: ColourVariables, colour: string | undefined) {
  // Without a colour the variables stay untouched, so the style sheet's values show through.
  if (!colour) return
  for (const [name, derive] of Object.entries(variables)) element.style.setProperty(name, derive(colour))
}

/** Overrides the style sheet's colours with the theme's. Missing ones come from the build's default theme. */
export function applyTheme(ownSettings?: ThemeSetting[] | null, element = document.documentElement) {
  const settings = ownSettings ?? []
  // `??` passes over undefined but not an empty text, so a theme can switch a role off with an
  // empty value. An unreadable colour isn't replaced by the default theme's either.
  function colourOf(role: ThemeRole) {
    const colour = findThemeColour(settings, role) ?? findThemeColour(ENV_DEFAULT_THEME, role)
    return colour && isColour(colour) ? colour : undefined
  }
  const tertiary = colourOf('tertiaryColor')
  // A colour set by the theme wins. Otherwise black or white is chosen by the tertiary colour's
  // luminance, with white assumed if there is none, which gives black text.
  const contrastText =
    findThemeColour(settings, 'tertiaryContrastTextColor') ??
    (isLight(tertiary ?? '#FFFFFF') ? '#000000' : '#FFFFFF')

  write(element, primaryVariables, colourOf('primaryColor'))
  write(element, secondaryVariables, colourOf('secondaryColor'))
  write(element, tertiaryVariables, tertiary)
  // An empty setting gets past the `??` above, and `setProperty` with an empty value would remove
  // the variable.
  element.style.setProperty(CONTRAST_TEXT, contrastText || '#000000')
}

export function removeTheme(element = document.documentElement) {
  const variables = { ...primaryVariables, ...secondaryVariables, ...tertiaryVariables }
  for (const name of [...Object.keys(variables), CONTRAST_TEXT]) element.style.removeProperty(name)
}
