type ClassName = string | false | null | undefined

/** The given classes that apply, as one attribute value. */
export const classNames = (...names: ClassName[]) => names.filter(Boolean).join(' ')
