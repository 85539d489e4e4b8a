/*
 * Checks the helpers that prepare and validate form values: starting values, trimming, the rules
 * of a required field and the list of missing fields.
 */
import { expect, test } from 'vitest'
import {
  checkRequiredFields,
  getDefaultFormValues,
  getRequiredFieldRules,
  trimFormValues,
} from './formHelpers'

test('fields start with what is given, an empty text included, else with their default', () => {
  const config = { name: { defaultValue: 'Ada' }, room: { defaultValue: '1' }, floor: {} }
  // `street` is not in the config, so its value must not be carried over.
  expect(getDefaultFormValues(config, { name: '', street: 'unknown' })).toEqual({
    name: '',
    room: '1',
    floor: undefined,
  })
})

test('texts are trimmed at any depth, and everything else stays what it is', () => {
  const date = new Date()
  const file = new File(['x'], ' photo.jpg ')
  const values = { name: ' Ada ', rooms: [{ no: ' 4 ' }], count: 0, isNew: true, date, file }
  expect(trimFormValues(values)).toEqual({ ...values, name: 'Ada', rooms: [{ no: '4' }] })
  // `toBe` demands the same `File` object, as a copy could lose its content or name.
  expect(trimFormValues(values).file).toBe(file)
  // The given values must not be altered, not even in nested objects.
  expect(values.rooms[0]?.no).toBe(' 4 ')
})

// Only blank texts are refused; 0 and an empty array count as filled.
test.each([
  ['   ', 'Room is required'],
  ['', 'Room is required'],
  [' x', true],
  [0, true],
  [[], true],
])('a required field holding %o: %s', (value, verdict) => {
  const { required, validate } = getRequiredFieldRules(
    'Room',
    (_key, options) => `${options?.replace?.input_name} is required`,
  )
  expect(required).toBe('Room is required')
  expect(validate.whitespace(value)).toBe(verdict)
})

test('the missing fields are named in their order', () => {
  // Each function tells whether its field is filled, so `title` and `text` are missing.
  const fields = { title: () => false, room: () => true, text: () => false }
  expect(checkRequiredFields(fields)).toEqual({ isValid: false, missingInfo: ['title', 'text'] })
  expect(checkRequiredFields({ room: () => true })).toEqual({ isValid: true, missingInfo: [] })
})
