/*
 * Checks that the subjects within each kind of data lead to different scenes, so no two entries of
 * a list look alike. Sites without images are left out.
 */
import { expect, test } from 'vitest'
import { findScene } from '../shared/photos/drawPhoto.ts'
import { CONTENT_PAGES } from './contentPages.ts'
import { EVENTS } from './events.ts'
import { findFacilities } from './facilities.ts'
import { NEWS } from './news.ts'
import { RIVERSIDE, SITES } from './sites.ts'

test.each([
  ['event', EVENTS.map(({ name }) => name)],
  ['article', NEWS.map(({ title }) => title)],
  ['facility', findFacilities(RIVERSIDE.id).map(({ title }) => title)],
  ['content page', CONTENT_PAGES.map(({ name }) => name)],
  ['site', SITES.filter(({ images }) => images?.length).map(({ name }) => name)],
])('each %s has a photo that no other one has', (_, subjects) => {
  // Subjects with the same scene collapse in the set, which makes it smaller than the list.
  const scenes = subjects.map(subject => findScene(subject ?? ''))
  expect(new Set(scenes).size).toBe(subjects.length)
})
