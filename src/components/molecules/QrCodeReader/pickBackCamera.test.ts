/*
 * Checks which name wins: exactly "back camera" before one that merely contains "back", and the
 * first camera if no name tells, as with the French ones.
 */
import { expect, test } from 'vitest'
import { pickBackCamera } from './pickBackCamera'

test.each([
  [['Front camera'], 'Front camera'],
  [['Front camera', 'Back camera'], 'Back camera'],
  [['Back ultra wide camera', 'Back Camera'], 'Back Camera'],
  [['camera2 1, facing front', 'camera2 0, facing back'], 'camera2 0, facing back'],
  [['Caméra avant', 'Caméra arrière'], 'Caméra avant'],
  [[], undefined],
])('of %j it takes %s', (labels, picked) => {
  const cameras = labels.map(label => ({ label, deviceId: label }))
  expect(pickBackCamera(cameras)?.label).toBe(picked)
})
