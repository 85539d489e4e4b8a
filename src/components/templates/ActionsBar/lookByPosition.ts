import { ButtonLook } from '@/components/atoms/Button/Button'

/** The default look of the button at a position, counted from 0. */
export const getLookByPosition = (position: number) =>
  [ButtonLook.PRIMARY, ButtonLook.SECONDARY][position] ?? ButtonLook.TERTIARY
