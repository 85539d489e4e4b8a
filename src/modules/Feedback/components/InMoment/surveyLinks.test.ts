/*
 * Covers the three link helpers: filling in placeholders, reading the area and recognising the
 * survey platform.
 */
import { expect, test, vi } from 'vitest'
import { fillLink, isSurveyPlatform, readZone } from './surveyLinks'

// Has to run before the imports, because the host is read from the settings module.
vi.hoisted(() => vi.stubEnv('SURVEY_HOST', 'surveys.example'))

// The campaign id contains `$&`, which a plain replacement string would expand to the matched
// placeholder.
test('the site’s particulars go into the first place of each, its name as one value', () => {
  const particulars = { campaignId: 'c$&1', siteName: 'R&D Campus', surveyReceiverEmail: '' }
  expect(fillLink('https://a.example/?c={$0}&s={$1}&t={$2}&again={$1}', particulars)).toBe(
    'https://a.example/?c=c$&1&s=R%26D%20Campus&t=&again={$1}',
  )
})

// The last `Zones` counts, and text that can't be decoded, such as `50%`, stays as it is.
test.each([
  ['https://a.example/?Zones=x&Zones=Restaurant%20/%20Caf%C3%A9&Location=1&Loc=2', 'Restaurant / Café'],
  ['https://a.example/?Zones=Gym', 'Gym'],
  ['https://a.example/?Zones=50%&Loc=1', '50%'],
  ['https://a.example/', 'https://a.example/'],
  ['', ''],
])('the survey behind %s is about "%s"', (link, zone) => expect(readZone(link)).toBe(zone))

// `.eu.surveys.example` ends with `.surveys.example`, but `.mysurveys.example` doesn't.
test.each([
  ['https://surveys.example/a', true],
  ['https://eu.surveys.example/a', true],
  ['http://surveys.example/a', false],
  ['https://mysurveys.example/a', false],
  ['https://surveys.example.org/a', false],
  ['https://other.example/?surveys.example', false],
  ['surveys.example', false],
])('%s may learn who answers: %s', (link, expected) => expect(isSurveyPlatform(link)).toBe(expected))
