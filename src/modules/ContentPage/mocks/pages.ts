/*
 * Holds a small tree of mock content pages as a flat list, in which each page names its parent. A
 * filter over that list finds the children of a page, so a new page needs only an entry with the
 * right parent. Pages that are parents themselves are constants, which keeps their id and name the
 * same in their own entry and in those of their children.
 */
import type { ChildPage, ContentPageDetail } from '../types/contentPage'

/** A page together with its description, which only the list of its parent page shows. */
type MockPage = ContentPageDetail & Pick<ChildPage, 'description'>

/** Root pages. Each has a navigation item of its own. */
export const wellbeing = { id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e01', name: 'Wellbeing' }
export const guide = { id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e02', name: 'Building guide' }

const sport = { id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e11', name: 'Sport' }

/**
 * The first entry also serves as the sample page of the mock answers, and its children as the
 * sample list. Another page put first would change both.
 */
export const pages: MockPage[] = [
  {
    ...wellbeing,
    parent: null,
    markdown: `
[lang:en-GB]Whoever feels well works well. Here you find what the site does for **body and mind**.[/lang:en-GB]
[lang:fr-FR]Qui se sent bien travaille bien. Voici ce que le site fait **pour le corps et l’esprit**.[/lang:fr-FR]`,
  },
  {
    ...sport,
    parent: wellbeing,
    description: 'The gym, the showers and the running group.',
    markdown: `
| Day | Running group |
| --- | --- |
| Tuesday | 5 km, at 12:15 |
| Thursday | 8 km, at 17:30 |

Showers and lockers are on level -1.`,
    addressLine1: '14 quai des Brumes',
    addressCity: 'Lyon',
    addressPostalCode: '69002',
    addressCountry: 'France',
  },
  {
    id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e12',
    name: 'Quiet & calm',
    parent: wellbeing,
    description: 'Rooms to rest in, and somebody to talk to.',
    markdown: 'The rest rooms on floors 2 and 4 need no booking.',
  },
  {
    id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e13',
    name: 'Gym',
    parent: sport,
    description: 'Open from 6:30 to 21:00.',
    markdown: 'The first visit includes an introduction. Please bring clean shoes.',
  },
  {
    ...guide,
    parent: null,
    markdown: '1. Reception\n2. Meeting rooms\n3. Canteen and terrace',
  },
  {
    id: '7d9e4b10-2a64-4c18-8f3b-0b6f5a9c2e21',
    name: 'Fire drill',
    parent: guide,
    description: 'What to do when the alarm sounds.',
    markdown: 'Leave everything, take the **stairs**, and meet at your assembly point.',
  },
]

/**
 * Finds direct children only, in list order: for Wellbeing these are Sport and "Quiet & calm", but
 * not Gym, whose parent is Sport. Root pages never match, as their parent is null.
 */
export const findChildren = (parentId: string) => pages.filter(({ parent }) => parent?.id === parentId)
