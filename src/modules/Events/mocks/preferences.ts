/*
 * Defines the sample interests, which the sample events share so that the preferences filter finds
 * them by id.
 */
import type { EventPreference } from '../types/event'

const preference = (id: string, name: string, type: string): EventPreference => ({
  id,
  name,
  type,
  description: '',
})

/**
 * The third argument is the group in the filter.
 */
export const HEALTH = preference('preference-1', 'Health', 'Personal interests')
export const SPORT = preference('preference-2', 'Sport', 'Personal interests')
export const CULTURE = preference('preference-3', 'Culture', 'Personal interests')
export const VEGETARIAN = preference('preference-4', 'Vegetarian food', 'Food')

export const preferences = [HEALTH, SPORT, CULTURE, VEGETARIAN]
