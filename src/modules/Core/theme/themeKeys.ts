import type { ThemeSetting } from '@/config/settings'

/** The setting keys for each colour role, in order of preference. */
export const themeKeys = {
  primaryColor: ['mainColor'],
  secondaryColor: ['secondaryColorA', 'secondaryColor'],
  tertiaryColor: ['secondaryColorB', 'tertiaryColor'],
  tertiaryContrastTextColor: ['tertiaryContrastTextColor'],
}
export type ThemeRole = keyof typeof themeKeys

/** An empty value counts as found, so that the other keys are not tried. */
export function findThemeColour(settings: ThemeSetting[], role: ThemeRole) {
  for (const key of themeKeys[role]) {
    const setting = settings.find(candidate => candidate.key === key)
    if (setting) return setting.value
  }
  return undefined
}
