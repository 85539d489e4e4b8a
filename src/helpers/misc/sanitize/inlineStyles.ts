const CLASS = /^\s*\.([\w-]+)\s*$/

/** More than any real SVG needs; without a limit a small file could grow to gigabytes. */
export const MAX_CHARACTERS = 1_000_000

function readClasses(sheet: string) {
  const classes = new Map<string, string>()
  let charactersLeft = MAX_CHARACTERS
  for (const rule of sheet.split('}')) {
    // Only the innermost of nested rules.
    const [selectors = '', declarations = ''] = rule.split('{').slice(-2)
    for (const selector of selectors.split(',')) {
      const name = CLASS.exec(selector)?.[1]
      if (!name) continue
      charactersLeft -= declarations.length
      if (charactersLeft < 0) return classes
      classes.set(name, `${classes.get(name) ?? ''}${declarations};`)
    }
  }
  return classes
}

/**
 * Drawing programs colour shapes by the classes of a style sheet inside the SVG. The sanitiser removes both, so this
 * first copies the rules into the shapes' own `style`.
 */
export function inlineStyles(svg: string) {
  if (!/<style/i.test(svg)) return svg
  const template = document.createElement('template')
  template.innerHTML = svg
  const { content } = template
  const classes = readClasses([...content.querySelectorAll('style')].map(sheet => sheet.textContent).join(''))
  let charactersLeft = MAX_CHARACTERS
  for (const element of content.querySelectorAll('[class]')) {
    const ofClasses = [...element.classList].map(name => classes.get(name) ?? '').join('')
    charactersLeft -= ofClasses.length
    if (charactersLeft < 0) break
    element.setAttribute('style', ofClasses + (element.getAttribute('style') ?? ''))
  }
  return template.innerHTML
}
