/*
 * Tests the rules of the blanks without rendering: which options each step offers, which choices
 * count, and when the sentence is complete. The steps come from the real configuration, so its
 * filters are tested too, while the lists are small ones made for the cases.
 */
import { expect, test, vi } from 'vitest'
import { getFeedbackModuleConfig } from '../../api/getFeedbackModuleConfig'
import type { FeedbackChoices } from '../../types/feedback'
import { getBlanks, getChoices, isComplete } from './getBlanks'

// Has to run before the imports, so that the configuration with the steps is the one that is read.
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora'))

/** Without the first step: the options of the others don't depend on it. */
const steps = getFeedbackModuleConfig().dynamicFlow.steps.slice(1)
/**
 * "Post" has no areas, which makes the area step disappear. "Dust" is listed under both areas, so
 * it appears twice when subjects are not narrowed.
 */
const lists = {
  serviceTypeId: [
    { id: 'food', name: 'Food' },
    { id: 'cleaning', name: 'Cleaning' },
    { id: 'post', name: 'Post' },
  ],
  areaTypeId: [
    { id: 'bar', name: 'Bar', serviceTypeId: 'food' },
    { id: 'desks', name: 'Desks', serviceTypeId: 'cleaning' },
  ],
  subjectTypeId: [
    { id: 'prices', name: 'Prices', areaTypeId: 'bar' },
    { id: 'dust', name: 'Dust', areaTypeId: 'desks' },
    { id: 'dust', name: 'Dust', areaTypeId: 'bar' },
  ],
  siteId: [{ id: 'mill', name: 'Mill' }],
}

/**
 * Sums up the blanks as plain values. A step whose list is not here yet reads as '', just like the
 * date, which has no list.
 */
const read = (choices: FeedbackChoices, known = lists) => {
  const blanks = getBlanks(steps, known, choices)
  return {
    shown: blanks.map(({ step, options }) => [step.id, options?.map(({ id }) => id).join() ?? '']),
    sent: getChoices(blanks),
    isComplete: isComplete(blanks),
  }
}

// "Food" leaves only "Bar" of the areas, and "Bar" leaves "Prices" and its own "Dust".
test('each answer narrows what depends on it', () => {
  const choices = { serviceTypeId: 'food', areaTypeId: 'bar', subjectTypeId: 'prices', siteId: 'mill' }
  expect(read(choices)).toEqual({
    shown: [
      ['serviceTypeId', 'food,cleaning,post'],
      ['areaTypeId', 'bar'],
      ['subjectTypeId', 'prices,dust'],
      ['siteId', 'mill'],
      ['date', ''],
    ],
    sent: choices,
    isComplete: true,
  })
})

// "Bar" is not an area of "Cleaning", so the subjects are read as if no area was chosen: all three
// entries, with the double "Dust" removed. The area's blank stays open.
test('an area of another service counts nowhere: not for its subjects, not for completeness, not in what is sent', () => {
  const answer = read({ serviceTypeId: 'cleaning', areaTypeId: 'bar', subjectTypeId: 'dust', siteId: 'mill' })
  expect(answer.shown[1]).toEqual(['areaTypeId', 'desks'])
  expect(answer.shown[2]).toEqual(['subjectTypeId', 'prices,dust'])
  expect(answer.sent).toEqual({ serviceTypeId: 'cleaning', subjectTypeId: 'dust', siteId: 'mill' })
  expect(answer.isComplete).toBe(false)
})

test('a step with nothing to offer leaves the sentence, one whose list is not here yet does not', () => {
  const withoutArea = read({
    serviceTypeId: 'post',
    areaTypeId: 'bar',
    subjectTypeId: 'dust',
    siteId: 'mill',
  })
  expect(withoutArea.shown.map(([id]) => id)).toEqual(['serviceTypeId', 'subjectTypeId', 'siteId', 'date'])
  expect(withoutArea).toMatchObject({ isComplete: true, sent: { subjectTypeId: 'dust' } })

  // Takes the sites out of the known lists: undefined means still loading, where an empty list
  // would remove the step.
  const { siteId: _, ...known } = lists
  const waiting = read({ serviceTypeId: 'post', subjectTypeId: 'dust' }, known as typeof lists)
  expect(waiting.shown.at(-2)).toEqual(['siteId', ''])
  expect(waiting.isComplete).toBe(false)
})
