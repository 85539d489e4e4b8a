import type { ThemeSetting } from '@/config/settings'

/** The setting keys that may carry a colour role, the preferred one first. */
export const themeKeys = {
  primaryColor: ['mainColor'],
  secondaryColor: ['secondaryColorA', 'secondaryColor'],
  tertiaryColor: ['secondaryColorB', 'tertiaryColor'],
  tertiaryContrastTextColor: ['tertiaryContrastTextColor'],
}
export type ThemeRole = keyof typeof themeKeys

/** The role's colour; a key that is present with an empty value counts as found. */
export function findThemeColour(settings: ThemeSetting[], role: ThemeRole) {
  for (const key of themeKeys[role]) {
    const setting = settings.find(candidate => candidate.key === key)
    if (setting) return setting.value
  }
  return undefined
}
