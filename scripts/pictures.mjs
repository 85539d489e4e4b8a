// Generates the client's image files. Run `node scripts/pictures.mjs` after a change to a drawing or a brand's logo.
import { chromium } from '@playwright/test'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { findChromium } from './chromium.mjs'
import { openDrawings } from './pictures/drawings.mjs'
import { DAY_TIMES, hero } from './pictures/hero.mjs'
import { ico } from './pictures/ico.mjs'
import { BRANDS, mark, outline, phoneWithMark } from './pictures/marks.mjs'

// `openDrawings` and the saves below use paths relative to the folder above `scripts`, so the
// working directory must change before they run.
process.chdir(new URL('..', import.meta.url).pathname)
const browser = await chromium.launch({ executablePath: findChromium() })
const page = await browser.newPage()
const drawings = await openDrawings()

/**
 * All renders share one page, so each must be awaited before the next: two at once would replace
 * each other's markup and viewport. The options of a caller replace the default as a whole, so `{
 * type: 'png' }` alone also gives up the transparent background.
 */
async function render(markup, width, height, options = { type: 'png', omitBackground: true }) {
  await page.setViewportSize({ width, height })
  await page.setContent(
    `${markup}<style>body{margin:0}svg{display:block;width:100%;height:100vh}svg svg{height:auto}</style>`,
  )
  return page.screenshot(options)
}

function save(path, content) {
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, content)
}

/**
 * The radius is measured on the logo's grid of 512, not in pixels: 96 at a size of 16 gives
 * corners of 96 / 512 × 16 = 3 pixels.
 */
async function drawBrand(name, brand) {
  const folder = `public/favicon/${name}`
  const square = (size, radius) => render(mark(brand, radius), size, size)
  // These two are kept, because they are saved as files of their own and packed into the `.ico` as
  // well.
  const small = [
    { size: 16, png: await square(16, 96) },
    { size: 32, png: await square(32, 96) },
  ]
  for (const { size, png } of small) save(`${folder}/favicon-${size}x${size}.png`, png)
  save(`${folder}/favicon.ico`, ico(small))
  // A radius of 0 fills the square up to its corners, as iOS rounds the icon itself.
  save(`${folder}/apple-touch-icon.png`, await square(180, 0))
  save(`${folder}/mstile-150x150.png`, await square(150, 112))
  for (const size of [192, 512]) save(`${folder}/android-chrome-${size}x${size}.png`, await square(size, 112))
  // Android cuts this one to the shape of the other icons on the home screen.
  save(`${folder}/android-chrome-maskable-512x512.png`, await square(512, 0))
  save(`${folder}/safari-pinned-tab.svg`, `${outline(brand)}\n`)
  // The App Store takes only icons without transparency.
  save(`scripts/phone/icons/${name}.png`, await render(mark(brand, 0), 1024, 1024, { type: 'png' }))
}

for (const [name, brand] of Object.entries(BRANDS)) await drawBrand(name, brand)

for (const name of ['Kestra', 'Pelio'])
  save(
    `public/assets/storeImages/${name.toLowerCase()}.png`,
    await render(phoneWithMark(BRANDS[name]), 320, 320),
  )

// The size equals the `viewBox` of the hero, so one unit of the drawing is one pixel.
for (const time of DAY_TIMES)
  save(
    `public/assets/widgets/hero-${time}.jpg`,
    await render(hero(time), 1440, 560, { type: 'jpeg', quality: 80 }),
  )

for (const [file, name] of [
  ['defaultFoodPlaceholder', 'Food'],
  ['defaultPlaceholder', 'Placeholder'],
])
  save(`public/assets/${file}.png`, await render(await drawings.markup(name), 400, 300))

const tracker = readFileSync('scripts/pictures/fitnessTracker.svg', 'utf8')
save('src/assets/icons/legacy/fitnessTracker.png', await render(tracker, 500, 500))

await drawings.close()
// An open browser would keep the script from ending.
await browser.close()
