import { expect, test } from 'vitest'
import { applyTheme, removeTheme } from './theme'

/**
 * The style's two methods work on the same record that is returned, so a test sees each write and
 * removal at once.
 */
function createElement() {
  const colours: Record<string, string> = {}
  const style = {
    setProperty: (name: string, value: string) => (colours[name] = value),
    removeProperty: (name: string) => delete colours[name],
  }
  return { colours, element: { style } as unknown as HTMLElement }
}
const dress = (settings: Record<string, string>) => {
  const page = createElement()
  applyTheme(
    Object.entries(settings).map(([key, value]) => ({ key, value })),
    page.element,
  )
  return page
}

const CONTRAST = '--color-tertiary-contrast-text'

test('a theme brings its shades, and leaves nothing behind', () => {
  const { colours, element } = dress({ mainColor: '#606060' })
  // The tint of 96 is (255 + 4 * 96) / 5 = 127.8, cut to 127, or 7f.
  expect(colours).toMatchObject({
    '--color-primary': '#606060',
    '--color-primary-shade': '#4c4c4c',
    '--color-primary-tint': '#7f7f7f',
    [CONTRAST]: '#000000',
  })
  // Holds as long as the build's default theme brings no usable secondary colour.
  expect(colours).not.toHaveProperty('--color-secondary')
  removeTheme(element)
  expect(colours).toEqual({})
})

test.each<[Record<string, string>, Record<string, string | undefined>]>([
  [{ secondaryColor: '#111111', secondaryColorA: '#222222' }, { '--color-secondary': '#222222' }],
  [{ secondaryColor: '#111111', secondaryColorA: '' }, { '--color-secondary': undefined }],
  [{ tertiaryColor: '#F3A728' }, { [CONTRAST]: '#000000' }],
  [{ tertiaryColor: '#283897' }, { [CONTRAST]: '#FFFFFF' }],
  [{ tertiaryColor: '#757575' }, { [CONTRAST]: '#FFFFFF' }],
  [{ tertiaryColor: '#767676' }, { [CONTRAST]: '#000000' }],
  [{ tertiaryColor: '#283897', tertiaryContrastTextColor: '#123456' }, { [CONTRAST]: '#123456' }],
  [
    { mainColor: 'brand blue', tertiaryColor: 'none' },
    { '--color-primary': undefined, [CONTRAST]: '#000000' },
  ],
])('%j gives %j', (settings, expected) => {
  const { colours } = dress(settings)
  for (const [name, colour] of Object.entries(expected)) expect(colours[name]).toBe(colour)
})
