/*
 * Provides the mock articles behind the feed and the details screen. A helper fills in neutral
 * defaults, and each entry states only what sets it apart, so that together they cover every
 * content type, articles with and without reactions, outside links, and a linked event and survey.
 * The ages passed in rise from 1 to 100 hours, which keeps the newest first. The first entry also
 * serves as the single article, so moving it changes what the details screen shows.
 */
import { HOUR } from '@/config/constants'
import { type ArticleRecord, IContentType } from '../types/content'

/**
 * Dates are counted back from the moment this module loads, so the articles keep the same age
 * whenever the mocks are used. A negative number gives a date in the future.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString()

/**
 * An entry without an id or title does not compile. Everything else is optional, including the
 * fields that the helper already sets.
 */
type Details = Partial<ArticleRecord> & Pick<ArticleRecord, 'id' | 'title'>

/**
 * The entry's details are spread last, so they win over the defaults. The merge is shallow: an
 * entry that sets link or reactions replaces the whole object and must give it completely. The
 * expiry date is hoursAgo(-720), 30 days ahead, so no entry has expired when the mocks load.
 */
const article = (type: string, hours: number, details: Details): ArticleRecord => ({
  type,
  publishedDate: hoursAgo(hours),
  expiryDate: hoursAgo(-30 * 24),
  images: [],
  link: { url: null, text: null },
  linkedEntity: null,
  linkedEntityId: null,
  reactions: { reactions: [], total: 0, me: null },
  markdown: null,
  markdownDecoded: false,
  ...details,
})

/**
 * One string carries both languages, each between its own opening and closing language marker. The
 * line breaks are part of the value, and the blank ones separate heading, list and paragraph in
 * the markdown.
 */
const GARDEN = `
[lang:en-GB]## What awaits you

- 40 seats, half of them in the shade
- Herbs that you may pick
- Power and network at every table

The garden is open **from 8:00 to 19:00**, and closes when the wind is strong.[/lang:en-GB]
[lang:fr-FR]## Ce qui vous attend

- 40 places, dont la moitié à l’ombre
- Des herbes aromatiques à cueillir
- Prises et réseau à chaque table

Le jardin est ouvert **de 8 h à 19 h** et ferme par vent fort.[/lang:fr-FR]
`

/** The newest first. */
export const articles: ArticleRecord[] = [
  article(IContentType.FEATURED, 1, {
    id: 'news-0',
    title: 'The rooftop garden opens on Monday',
    details:
      '<p>Bring your lunch: the new tables are in the shade. <strong>Everybody is welcome.</strong></p>',
    markdown: GARDEN,
    markdownDecoded: true,
    reactions: {
      reactions: [
        { type: 'LIKE', count: 14 },
        { type: 'LOVE', count: 9 },
      ],
      total: 23,
      me: null,
    },
  }),
  article(IContentType.NORMAL, 2, {
    id: 'news-11',
    title: 'Yoga at noon',
    details: '<p>Three places are left for the next class. Mats are there, <em>bring a towel</em>.</p>',
    linkedEntity: 'Event',
    linkedEntityId: 'event-2',
  }),
  article(IContentType.PROMOTIONAL, 5, {
    id: 'news-4',
    title: 'Winter menu',
    details:
      '<p>Soups of the season from next week on.</p><p>Pumpkin with ginger, beetroot with horseradish, and on Fridays the stew that everybody asked for. Each comes with bread from our own oven, and without meat if you like.</p>',
  }),
  article(IContentType.NORMAL, 27, {
    id: 'news-6',
    title: 'New parcel lockers',
    details:
      '<p>Pick up parcels around the clock, next to the reception.</p><p>Have them sent to the site with your name and your floor. You get a code as soon as a parcel is there, and have three days to fetch it.</p>',
    reactions: { reactions: [{ type: 'INTERESTING', count: 3 }], total: 3, me: 'INTERESTING' },
  }),
  article(IContentType.PROMOTIONAL, 30, {
    id: 'news-12',
    title: 'A free check for your bicycle',
    details:
      '<p>Brakes, lights and tyres, every Tuesday morning in the bicycle shed.</p><p>It takes ten minutes. Small parts are free, and you can leave your bicycle there until the evening.</p>',
  }),
  article(IContentType.FEATURED, 52, {
    id: 'news-9',
    title: 'Quiet zones',
    details:
      '<p>Floor 4 is now a place for work that needs silence.</p><p>Phones stay off there, and talks move to the booths beside the lifts. Tell us after a month how you like it.</p>',
  }),
  article(IContentType.INMOMENT_SURVEY, 60, {
    id: 'news-13',
    title: 'How do you like your workplace?',
    details: 'Ten questions, four minutes.',
    link: { url: 'https://surveys.example.com/workplace?campaign=spring', text: null },
  }),
  article(IContentType.NORMAL, 75, {
    id: 'news-14',
    title: 'A third less waste in one year',
    details:
      '<p>Since the cups went, so have 40 bags a week.</p><h3>What helped most</h3>' +
      '<ul><li>Cups with a deposit</li><li>Sorting points on every floor</li></ul>',
    link: { url: 'https://example.com/waste-report', text: 'The whole report' },
    reactions: { reactions: [{ type: 'CONGRATE', count: 31 }], total: 31, me: null },
  }),
  article(IContentType.PROMOTIONAL, 80, {
    id: 'news-15',
    title: 'Two coffees for one',
    details:
      '<p>Every Friday from 14:00 to 16:00 at the coffee bar.</p><p>Bring a colleague whom you don’t know yet.</p>',
  }),
  article(IContentType.NORMAL, 100, {
    id: 'news-16',
    title: 'What shall the canteen cook?',
    details:
      '<p>Choose next month’s dishes of the world.</p><p>Twelve dishes are on the list. The four with the most votes are served from the first Monday on.</p>',
    linkedEntity: 'Survey',
    linkedEntityId: 'survey-3',
  }),
]
