export const ButtonLook = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_ON_PRIMARY: 'secondary_on_primary',
  SECONDARY_INLINE: 'secondary_inline',
  TERTIARY: 'tertiary',
  TERTIARY_ON_PRIMARY: 'tertiary_on_primary',
  ACTION_CARD: 'action_card',
} as const
export type ButtonLook = (typeof ButtonLook)[keyof typeof ButtonLook]

/** The corner that the badge sits on. */
export const BadgePosition = { RIGHT: 'right', LEFT: 'left' } as const
export type BadgePosition = (typeof BadgePosition)[keyof typeof BadgePosition]

/** Whether the badge sits on the leading icon or on the whole button. */
export const BadgePlacement = { INNER: 'inner', OUTER: 'outer' } as const
export type BadgePlacement = (typeof BadgePlacement)[keyof typeof BadgePlacement]
