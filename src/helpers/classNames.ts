/** A class, or what is left of `condition && 'class'` where the condition fails. */
type ClassName = string | 0 | 0n | false | null | undefined

/** The given classes that apply, as one attribute value. */
export const classNames = (...names: ClassName[]) => names.filter(Boolean).join(' ')
