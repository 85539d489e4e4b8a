/*
 * Checks the sanitisers from three sides: the exact markup they return, the pixels a browser draws
 * from it, and how much of a costly drawing they let through. The steps for SVG depend on each
 * other: class rules must reach the shapes before the style sheet goes, and references in clips
 * must become copies before other references are dropped. Limits are tested by bounds well above
 * the expected count, so they can be tuned without changing the tests. Drawing and timing need a
 * real browser engine.
 */
import { describe, expect, test } from 'vitest'
import { normaliseSvgSize, sanitizeHtml, sanitizeSvg, toSvgFile } from './sanitize'

describe('HTML from outside', () => {
  // The type of a data address is compared as a browser reads it, so a line break or capitals
  // don't hide an SVG, and a type that can't be read counts against the picture. A title that
  // merely begins with "data:" is no address and stays. "constructor" exists on every plain
  // object, so looking it up in a list of allowed styles must not find it.
  test.each([
    ['a text with emphasis', '<p><b>Hi</b> <del>you</del></p>', '<p><b>Hi</b> <del>you</del></p>'],
    ['scripts', '<p>a<script>alert(1)</script></p>', '<p>a</p>'],
    ['event handlers', '<img src="/a.png" alt="A" onerror="alert(1)">', '<img src="/a.png" alt="A">'],
    ['a picture that says nothing', '<img src="/a.png" alt="">', '<img src="/a.png" alt="">'],
    ['script addresses', '<a href="java&#10;script:alert(1)">x</a>', '<a>x</a>'],
    ['drawings in addresses', '<img src="data:image/\nSVG+xml,%3Csvg%3E" alt="A">', '<img alt="A">'],
    [
      'a drawing whose type holds a sign',
      '<img src="data:image/svg+xml;x=&lt;,%3Csvg%3E" alt="A">',
      '<img alt="A">',
    ],
    ['a type that can’t be read', '<img src="data:image%2Fsvg+xml,%3Csvg%3E" alt="A">', '<img alt="A">'],
    [
      'a photo of an odd type',
      '<img src="data:image/jpg;base64,/9j/">',
      '<img src="data:image/jpg;base64,/9j/">',
    ],
    ['a title about data', '<p title="data: 5, 6">x</p>', '<p title="data: 5, 6">x</p>'],
    ['style sheets, nested without end', `<p>a<style>${'.a{'.repeat(100_000)}</style>b</p>`, '<p>ab</p>'],
    ['data addresses in links', '<a href="data:text/html,<script>alert(1)</script>">x</a>', '<a>x</a>'],
    ['allowed addresses', '<a href="mailto:a@b.example">x</a>', '<a href="mailto:a@b.example">x</a>'],
    ['link targets', '<a href="/a" target="_top" class="b" id="c">x</a>', '<a href="/a">x</a>'],
    ['another tag’s attribute', '<p href="/a" src="/b" title="t">x</p>', '<p title="t">x</p>'],
    ['frames and forms', '<iframe src="/a"></iframe><form><input></form><p>x</p>', '<p>x</p>'],
    [
      'styles that cover the page',
      '<p style="position:fixed;color:#f00;text-align:justify;font-size:12px">x</p>',
      '<p style="color:#f00;font-size:12px">x</p>',
    ],
    ['a style that every object knows', '<p style="constructor:1">x</p>', '<p>x</p>'],
    ['a style with nothing allowed', '<p style="background:url(//a.example)">x</p>', '<p>x</p>'],
    [
      'markup that changes when it is parsed again',
      '<math><mtext><table><mglyph><style><img src=x onerror=alert(1)></style></mglyph></table></mtext></math>',
      '',
    ],
  ])('%s', (_name, html, expected) => expect(sanitizeHtml(html)).toBe(expected))

  test('a caller’s list replaces the whole list', () =>
    expect(sanitizeHtml('<p title="t">a<b>c</b></p>', { tags: ['b'] })).toBe('a<b>c</b>'))
})

describe('drawings from outside', () => {
  // The `viewBox` is 4 wide, so one unit is 0.25 widths. A curve from 5000 back to 0 reaches 1250
  // widths and goes, as more than 1000 are too many; a tiny shape at 1e6 goes for its distance,
  // which may be 2500 at most. Turning by 45° enlarges nothing, so forty turned groups must leave
  // the factor at 1: multiplying their largest matrix entries, 0.707 each, would shrink it to a
  // millionth and hide the giant. Rules from a sheet come before the shape's own style, so that
  // its own `fill` wins.
  test.each([
    ['shapes', '<path d="M0 0h4" fill="rgb(1, 2, 3)" stroke-width="2"></path>', undefined],
    ['scripts', '<script>alert(1)</script>', ''],
    ['event handlers', '<path onload="alert(1)" d="M0 0"></path>', '<path d="M0 0"></path>'],
    ['style sheets', '<style>@import "//a.example"</style>', ''],
    [
      'the rules of a style sheet',
      '<style><![CDATA[.a,.b{fill:#f00}\n.b { opacity: .5; position: fixed }]]></style><path class="b" style="fill:#000"></path>',
      '<path style="fill:#f00;opacity:.5;fill:#000"></path>',
    ],
    ['links and pictures', '<a href="//a.example"></a><image href="//a.example/b.png"></image>', ''],
    ['references to other files', '<use href="//a.example/b.svg#c"></use>', ''],
    ['animations', '<animate attributeName="href" to="javascript:alert(1)"></animate><set to="x"></set>', ''],
    ['pages inside', '<foreignObject><iframe src="//a.example"></iframe></foreignObject>', ''],
    [
      'what reaches the page around it',
      '<g class="a" overflow="visible" tabindex="0" data-brand="b"></g>',
      '<g></g>',
    ],
    [
      'dashes',
      '<path stroke-dasharray=".0001" style="stroke:#000;stroke-dasharray:.0001"></path>',
      '<path style="stroke:#000"></path>',
    ],
    ['a style sheet nested without end', `<style>${'.a{'.repeat(100_000)}</style>`, ''],
    ['curves far beyond the drawing', '<path d="M0 0C1e7 1e7 -1e7 1e7 4 4"></path>', ''],
    [
      'curves enlarged far beyond it',
      '<g transform="scale(1e7)"><path d="M0 0h1"></path></g>',
      '<g transform="scale(1e7)"></g>',
    ],
    [
      'curves enlarged by turned groups',
      `${'<g transform="rotate(45)">'.repeat(40)}<path d="M0 0C1e6 1e6 -1e6 1e6 4 4"></path>${'</g>'.repeat(40)}`,
      `${'<g transform="rotate(45)">'.repeat(40)}${'</g>'.repeat(40)}`,
    ],
    [
      'giants that begin far out',
      '<path d="M5000 5000C5000 0 0 5000 5000 5000"></path><path d="M5000 0A5000 5000 0 115000 1"></path><polygon points="5000 0 0 5000"></polygon>',
      '',
    ],
    [
      'small shapes at the end of the world',
      '<path d="M1e6 0h4"></path><circle cx="1e6" r="4"></circle>',
      '',
    ],
    ['filters', '<filter><feFlood></feFlood></filter><g filter="url(#f)"></g>', '<g></g>'],
    [
      'paint from outside',
      '<path fill="url(//a.example)" mask="image-set(\'//a.example\')" stroke="u\\72l(//a.example)" d="M0 0"></path>',
      '<path d="M0 0"></path>',
    ],
    [
      'styles that cover the page or fetch',
      '<path style="position:fixed;fill:#f00;mask:url(//a.example);stroke:u\\72l(//b.example)"></path>',
      '<path style="fill:#f00"></path>',
    ],
  ])('%s', (_name, content, expected = content) =>
    expect(sanitizeSvg(`<?xml version="1.0"?><svg viewBox="0 0 4 4">${content}</svg>`)).toBe(
      `<svg viewBox="0 0 4 4">${expected}</svg>`,
    ),
  )
})

describe('what drawing programs write looks as it does in a browser', () => {
  // Returns the red, green, blue and opacity of 24 by 24 pixels in one flat list. Drawing the SVG
  // as an image keeps the styles of the test page out of it.
  async function draw(svg: string) {
    const image = new Image()
    image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
    await image.decode()
    const context = new OffscreenCanvas(24, 24).getContext('2d')!
    context.drawImage(image, 0, 0, 24, 24)
    return [...context.getImageData(0, 0, 24, 24).data]
  }

  // The clip needs `clip-rule` from its `use`, or the inner square would be filled, and its copy
  // must shift by `y` before it is rotated. The far shapes lie about 1220 widths out, beyond the
  // 1000 allowed for reach, but stay because they are small when measured from their first point.
  // The flat arc has a radius of 99444, above the 24000 that 1000 widths make here, so it becomes
  // a line.
  test.each([
    [
      'a mask of opacity',
      '<mask id="a" style="mask-type:alpha"><circle cx="12" cy="12" r="10"/></mask><path mask="url(#a)" d="M0 0h24v24z"/>',
    ],
    [
      'a clip whose shape is defined elsewhere',
      `<defs><path id="a" d="M2 2h20v20H2zM8 8h8v8H8z"/></defs>
      <clipPath id="b"><use xlink:href="#a" y="1" transform="rotate(9)" style="overflow:visible;clip-rule:evenodd"/></clipPath>
      <circle clip-path="url(#b)" cx="12" cy="12" r="12"/>`,
    ],
    [
      'shapes far out on the canvas',
      `<path d="M-29342,-2210h16l-8,16Z" transform="translate(29343 2211)"/>
      <g transform="translate(-29000)"><circle cx="29012" cy="20" r="3"/><path d="m29002 14h9v9z"/></g>`,
    ],
    ['an arc that is nearly flat', '<path d="M2 2a99444 99444 0 0120 .01V22H2z"/>'],
  ])('%s', async (_name, content) => {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="24" height="24" viewBox="0 0 24 24">${content}</svg>`
    const drawn = await draw(svg)
    // An empty canvas holds nothing but zeros, so without this two blank drawings would pass as
    // equal.
    expect(drawn).toContain(255)
    expect(await draw(toSvgFile(svg))).toEqual(drawn)
  })
})

describe('what a drawing defines once and uses often', () => {
  // The sanitiser puts "drawing", a number and a hyphen before ids and the references to them.
  // Without these, results can be compared with the input.
  const read = (content: string) => sanitizeSvg(`<svg>${content}</svg>`).replaceAll(/drawing\d+-/g, '')

  // Digits in colours and references are no lengths: read as a number, "#1e90ff" would hold 1e90
  // and the mask's name 432109, and the shape would be removed as a giant.
  test.each([
    ['a clip', '<clipPath id="a"><path></path></clipPath><g clip-path="url(#a)"></g>'],
    [
      'a mask that fades',
      '<linearGradient id="a"></linearGradient><mask id="b"><path fill="url(#a)"></path></mask><g style="mask:url(#b)"></g>',
    ],
    ['a mask in a clipped group', '<clipPath id="a"></clipPath><g clip-path="url(#a)"><mask></mask></g>'],
    [
      'a shape whose colour, mask and name hold large numbers',
      '<mask id="inside_10234_432109"></mask><path color="#1e90ff" mask="url(#inside_10234_432109)" aria-label="0123456789"></path>',
    ],
    ['hatching', '<pattern id="a"></pattern><path fill="url(#a)"></path>'],
    [
      'gradients of the same colours',
      '<linearGradient id="a"></linearGradient><radialGradient href="#a"></radialGradient>',
    ],
  ])('%s stays', (_name, content) => expect(read(content)).toBe(`<svg>${content}</svg>`))

  // A clip, mask, pattern or marker that uses another multiplies the work of drawing. The
  // reference must be found however it is written: in capitals, with quotes, without the closing
  // bracket, or with "%61" for "a". A marker set on a group also reaches the shapes inside it, so
  // a group around another marker counts too.
  test.each([
    ['inside another', '<mask id="a"></mask><mask><g mask="url(#a)"></g></mask>'],
    ['of another kind', '<pattern id="a"></pattern><clipPath><g style="fill:URL( \'#a\' )"></g></clipPath>'],
    ['on another itself', '<clipPath id="a"></clipPath><clipPath clip-path="url(#a"></clipPath>'],
    ['handed down to another', '<marker id="a"></marker><g marker-mid="url(#a)"><marker></marker></g>'],
    [
      'under the id of a gradient',
      '<mask id="a"></mask><linearGradient id="a"></linearGradient><mask mask="url(#a)"></mask>',
    ],
    ['under another spelling', '<pattern id="a"></pattern><g fill="url(#%61)"><pattern></pattern></g>'],
  ])('one %s goes', (_name, content) => expect(read(content)).not.toMatch(/url/i))

  // A `use` is replaced by a copy only directly inside a clip and only if it names a basic shape.
  // The second `use` in a chain finds none, as its target was itself a `use` when the shapes were
  // collected.
  test.each([
    ['outside a clip', '<path id="a"></path><use href="#a"></use><mask><use href="#a"></use></mask>'],
    [
      'to another',
      '<path id="a"></path><clipPath><use id="b" href="#a"></use><use href="#b"></use></clipPath>',
    ],
    ['to a group', '<g id="a"><path></path></g><clipPath><use href="#a"></use></clipPath>'],
    [
      'to another file',
      '<clipPath><use href="//a.example/b.svg#c"></use><use></use></clipPath><path></path>',
    ],
  ])('a `use` %s goes', (_name, content) => expect(read(content)).not.toMatch(/<use|example/))

  // One copy has about 100,000 characters and copying stops once a million are used up, so about
  // ten of the 1000 clips get their shape.
  test('a long shape stays in few of the clips that refer to it', () => {
    const shape = `<path id="a" d="M0 0${'h1'.repeat(50_000)}"></path>`
    const clips = '<clipPath><use href="#a"></use></clipPath>'.repeat(1000)
    expect(read(shape + clips).length).toBeLessThan(2_000_000)
  })

  // The cost of one use differs: the mask counts 101 parts, the pattern one part for each of 201
  // elements, and the marker 101 parts at 101 points, which makes 10,201.
  test.each([
    ['a large mask in many places', '<mask id="a">PARTS</mask>', '<g mask="url(#a)"></g>'],
    ['a pattern in a large group', '<pattern id="a"></pattern>', '<g fill="url(#a)">PARTS PARTS</g>'],
    [
      'a marker at many points',
      '<marker id="a">PARTS</marker>',
      `<path marker-mid="url(#a)" d="M0 0${'h1'.repeat(99)}"></path>`,
    ],
  ])('%s stays in few', (_name, definition, use) => {
    const parts = '<path></path>'.repeat(100)
    const drawing = read((definition + use.repeat(100)).replaceAll('PARTS', parts))
    // Splitting gives one piece more than there are references, so at most 28 of the 100 may be
    // left.
    expect(drawing.split('url(#a)').length).toBeLessThan(30)
  })

  // A layer stays while no more than 20 others enclose it, which leaves 21 here. The groups deeper
  // down lose their opacity but not their content.
  test('of hundreds of layers in each other a few stay', () => {
    const drawing = read('<g opacity=".9">'.repeat(300) + '</g>'.repeat(300))
    expect(drawing.split('opacity').length).toBeLessThan(30)
  })

  // The long rule has 30,000 characters and as many selectors, so copying it for each would take
  // 900 million. Reading stops at a million and keeps the classes found so far, among them `.b`,
  // which comes first.
  test('a style sheet that would fill the memory colours what it can', () => {
    const sheet = `<style>.b{fill:#f00}${'.a,'.repeat(30_000)}.a{${'fill:#000;'.repeat(3000)}}</style>`
    expect(read(`${sheet}<path class="b"></path>`)).toContain('fill:#f00')
  })

  // Ids are shared by the whole page, so with equal ones the second drawing would be clipped by
  // the shape of the first.
  test('two drawings with the same ids keep their own', () => {
    const drawing = '<svg><clipPath id="a"></clipPath><g clip-path="url(#a)"></g></svg>'
    expect(sanitizeSvg(drawing)).not.toBe(sanitizeSvg(drawing))
  })
})

// A `viewBox` that is already there stays, and just the size goes.
test.each([
  ['<svg width="20" height="20"><g/></svg>', '<svg width="20" height="20"><g/></svg>'],
  ['<svg width="48" height="20" stroke-width="2">', '<svg viewBox="0 0 48 20" stroke-width="2">'],
  ['<svg height="64" viewBox="0 0 9 9">', '<svg viewBox="0 0 9 9">'],
  ['<svg width="100%" height="100%">', '<svg width="100%" height="100%">'],
])('a drawing larger than its place can shrink: %s', (svg, expected) =>
  expect(normaliseSvgSize(svg)).toBe(expected),
)

// No tag ever closes here. A search that ran from each of the 40,000 beginnings to the end of the
// text would read billions of characters.
test('a text of nothing but beginnings takes no time', () => {
  const beginnings = '<svg '.repeat(40_000)
  const start = performance.now()
  expect(normaliseSvgSize(beginnings)).toBe(beginnings)
  expect(performance.now() - start).toBeLessThan(1000)
})
