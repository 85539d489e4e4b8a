/** A class name, or the falsy result of `condition && 'class'`. */
type ClassName = string | 0 | 0n | false | null | undefined

/** Joins the given class names, without falsy values. */
export const classNames = (...names: ClassName[]) => names.filter(Boolean).join(' ')
