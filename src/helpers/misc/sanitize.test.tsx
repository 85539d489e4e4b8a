/*
 * Feeds markup to the sanitisers and compares the exact text that comes back, so a change in the
 * order or spelling of what stays also fails. HTML and SVG have tables of their own, as different
 * tags and attributes are allowed in them. The last table covers the size of a drawing, which is
 * changed in the text of its opening tag and needs no complete SVG.
 */
import { describe, expect, test } from 'vitest'
import { normaliseSvgSize, sanitizeHtml, sanitizeSvg } from './sanitize'

describe('HTML from outside', () => {
  // Tags, attributes and style properties stay only if they are listed, so even a harmless
  // `text-align` goes. Attributes are judged by their tag: `href` goes from a paragraph while
  // `title` stays. The parser turns "&#10;" into a line break, which browsers ignore in an
  // address, so the check must still see "javascript:".
  test.each([
    ['a text with emphasis', '<p><b>Hi</b> <del>you</del></p>', '<p><b>Hi</b> <del>you</del></p>'],
    ['scripts', '<p>a<script>alert(1)</script></p>', '<p>a</p>'],
    ['event handlers', '<img src="/a.png" alt="A" onerror="alert(1)">', '<img src="/a.png" alt="A">'],
    ['a picture that says nothing', '<img src="/a.png" alt="">', '<img src="/a.png" alt="">'],
    ['script addresses', '<a href="java&#10;script:alert(1)">x</a>', '<a>x</a>'],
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
    ['a style with nothing allowed', '<p style="background:url(//a.example)">x</p>', '<p>x</p>'],
    [
      'markup that changes when it is parsed again',
      '<math><mtext><table><mglyph><style><img src=x onerror=alert(1)></style></mglyph></table></mtext></math>',
      '',
    ],
  ])('%s', (_name, html, expected) => expect(sanitizeHtml(html)).toBe(expected))

  // With `b` as the only tag, the paragraph goes together with its title, but its text stays in
  // place.
  test('a caller’s list replaces the whole list', () =>
    expect(sanitizeHtml('<p title="t">a<b>c</b></p>', { tags: ['b'] })).toBe('a<b>c</b>'))
})

describe('drawings from outside', () => {
  // A row with `undefined` expects its content back unchanged, while an empty text expects that
  // nothing is left. In CSS, "\72" is an escaped "r", so "u\72l(" is another spelling of "url("
  // and must go as well.
  test.each([
    ['shapes', '<path d="M0 0h4" fill="url(#g)" stroke-width="2"></path>', undefined],
    ['scripts', '<script>alert(1)</script>', ''],
    ['event handlers', '<path onload="alert(1)" d="M0 0"></path>', '<path d="M0 0"></path>'],
    ['style sheets', '<style>@import "//a.example"</style>', ''],
    ['links and pictures', '<a href="//a.example"></a><image href="//a.example/b.png"></image>', ''],
    ['references to other files', '<use href="//a.example/b.svg#c"></use>', ''],
    ['animations', '<animate attributeName="href" to="javascript:alert(1)"></animate><set to="x"></set>', ''],
    ['pages inside', '<foreignObject><iframe src="//a.example"></iframe></foreignObject>', ''],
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

// Where the size goes, a `viewBox` made from it keeps the proportions: 48 by 20 becomes "0 0 48
// 20". Small sizes and percentages stay as they are.
test.each([
  ['<svg width="20" height="20"><g/></svg>', '<svg width="20" height="20"><g/></svg>'],
  ['<svg width="48" height="20" stroke-width="2">', '<svg viewBox="0 0 48 20" stroke-width="2">'],
  ['<svg height="64" viewBox="0 0 9 9">', '<svg viewBox="0 0 32 64" viewBox="0 0 9 9">'],
  ['<svg width="100%" height="100%">', '<svg width="100%" height="100%">'],
])('a drawing larger than its place can shrink: %s', (svg, expected) =>
  expect(normaliseSvgSize(svg)).toBe(expected),
)
