import { ButtonLook } from '@/components/atoms/Button/Button'

/** The look of a bar's button, counted from 0, that names none itself. */
export const getLookByPosition = (position: number) =>
  [ButtonLook.PRIMARY, ButtonLook.SECONDARY][position] ?? ButtonLook.TERTIARY
